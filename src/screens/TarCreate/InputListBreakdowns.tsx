/*
 * Lets the user pick a breakdown: a box shows the present choice and opens a sheet with a search
 * field and the matching rows. The search text goes to useGetListDataUnit, and its list and
 * loading state come back for the sheet. A tapped row hands its option to the parent, which owns
 * the choice, and closes the sheet. Only the search text and whether the sheet is open are kept
 * here.
 */
import { memo, useCallback, useState } from 'react';
import { Dimensions, Pressable, StyleSheet, View } from 'react-native';
import { List, LoadingIndicator, SearchField, Sheet, Text, useIsTextLarge } from '@/components/kit';
import type { DataUnitOption } from '@/services/fin/technicalReports';
import { titleFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { toUtcTanggal } from '@/utils/FormatDate';
import { SvgSearch } from './SvgSearch';
import { useGetListDataUnit } from './useGetListDataUnit';

type Props = { unitChoice?: DataUnitOption; handleSetUnitChoice: (option: DataUnitOption) => void };

/**
 * Serves as the visible label, as the start of the spoken name and, with dots added, as the
 * placeholder of the search.
 */
const LABEL = 'Cari ID Breakdown/Nomor Unit';

/** The breakdown that the report is about. */
export function InputListBreakdowns({ unitChoice, handleSetUnitChoice }: Props) {
  // Closing the sheet does not clear it, so the sheet opens again with the last search. It is lost
  // when the second step takes this component away.
  const [search, setSearch] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const { listDataUnit, isLoading } = useGetListDataUnit(search);
  // Stays the same function until the parent's handler changes, so that typing a search does not
  // redraw rows whose option is unchanged.
  const choose = useCallback(
    (option: DataUnitOption) => {
      // Passes the whole option and not just an id, since the box shows its formatted text.
      handleSetUnitChoice(option);
      setIsOpen(false);
    },
    [handleSetUnitChoice],
  );
  // The row keys join id and place, so an id that occurs twice stays distinct: id 7 at places 0
  // and 3 gives "7 0" and "7 3". Taps are handled while the keyboard is up, or the first one would
  // only close it.
  return (
    <View style={styles.field}>
      <Text style={styles.label}>{LABEL}</Text>
      <Pressable
        role="button"
        aria-label={[LABEL, unitChoice?.formatted].filter(Boolean).join(', ')}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [styles.box, pressed && styles.pressed]}
      >
        <Text style={[styles.choice, !unitChoice && styles.hint]}>{unitChoice?.formatted ?? 'Search...'}</Text>
        <SvgSearch />
      </Pressable>
      <Sheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        closesByTap={false}
        label="Pilih ID Breakdown/Nomor Unit"
        style={styles.sheet}
      >
        <View style={styles.grabBar} />
        <Text role="heading" maxFontSizeMultiplier={titleFontLimit} style={styles.title}>
          Pilih ID Breakdown/Nomor Unit
        </Text>
        <SearchField value={search} onChangeText={setSearch} placeholder={`${LABEL}...`} style={styles.search} />
        <View style={styles.results}>
          <List
            data={listDataUnit}
            search={search}
            keyExtractor={({ id }, place) => `${id} ${place}`}
            renderItem={({ item }) => <Row option={item} onChoose={choose} />}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.rows}
          />
          {isLoading && (
            <View style={styles.loading}>
              <LoadingIndicator />
            </View>
          )}
        </View>
      </Sheet>
    </View>
  );
}

/**
 * The option goes back as an argument, so a single function serves all rows.
 */
type RowProps = { option: DataUnitOption; onChoose: (option: DataUnitOption) => void };

/**
 * Memoized, since the whole list is rendered again with each letter of the search.
 */
const Row = memo(({ option, onChoose }: RowProps) => {
  // Large texts put the date below the name. The name then loses its flex as well, which would act
  // on the height in a column.
  const isTextLarge = useIsTextLarge();
  return (
    <Pressable
      role="button"
      onPress={() => onChoose(option)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={!isTextLarge && styles.line}>
        <Text style={[styles.name, !isTextLarge && styles.beside]}>{option.formatted}</Text>
        <Text style={styles.date}>{toUtcTanggal(option.date) || '-'}</Text>
      </View>
      <Text style={styles.id}>{option.originalId}</Text>
    </Pressable>
  );
});

/**
 * The sheet's height is worked out once, when the module loads: a window of 800 gives 640. The
 * results fill what the title and the search leave, and they are the box that the loading layer
 * covers.
 */
const styles = StyleSheet.create({
  field: { gap: 8 },
  label: { fontSize: 14, fontWeight: '600', color: greys.title },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.6 },
  choice: { flex: 1, fontSize: 15, color: '#000000' },
  hint: { color: greys.muted },
  /** Of the whole window: beside the keyboard it takes all that is left, or a single row would show. */
  sheet: { height: Dimensions.get('window').height * 0.8, paddingTop: 10 },
  grabBar: { alignSelf: 'center', width: 40, height: 4, borderRadius: 2, backgroundColor: '#D1D5DB' },
  title: { marginVertical: 14, paddingHorizontal: 20, fontSize: 17, fontWeight: '700', color: greys.title },
  search: { marginHorizontal: 20, marginBottom: 8 },
  results: { flex: 1 },
  /** Over the rows, which would move under the finger otherwise. */
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  rows: { paddingHorizontal: 20, paddingBottom: 24 },
  row: { gap: 2, paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: greys.line },
  line: { flexDirection: 'row', gap: 12 },
  beside: { flex: 1 },
  name: { fontSize: 15, fontWeight: '600', color: greys.title },
  date: { fontSize: 12, lineHeight: 22, color: greys.label },
  id: { fontSize: 13, color: greys.label },
});
