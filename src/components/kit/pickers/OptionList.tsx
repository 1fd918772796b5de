/*
 * Lists the options of a picker, with a search field on request, and reports the tapped one
 * through `onChoose`. A typed text is stored together with the options it was typed for; a
 * deferred copy of that pair decides whether the rows are narrowed. The rows then go to
 * `SearchedList`, which draws each as a memoised `OptionRow`.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { memo, useDeferredValue, useMemo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { pressFeedback } from '@/components/pressFeedback';
import { Text } from '@/components/Text';
import { tailwindColors } from '@/theme/tailwindColors';
import { materialTheme } from '@/theme/themes';
import { Icon } from '../Icon';
import { NoData } from '../NoData';
import { SearchedList } from '../SearchedList';
import { SearchField } from '../SearchField';
import { hasGlyphs, type PickerOption, searchOptions } from './pickerOption';

type Props = {
  /**
   * Undefined and empty differ: without a list a single "No Option" row appears, while an empty
   * list is still rendered as a list, with `NoData` in it if there is a search field.
   */
  options?: readonly PickerOption[];
  /** Brings the search field. */
  searchPlaceholder?: string;
  /**
   * `position` counts among the rows on display, so after a search it need not be the option's
   * place in `options`.
   */
  onChoose: (option: PickerOption, position: number) => void;
  /**
   * When true, an option with an empty or missing name is shown as "No Data" and can't be tapped.
   */
  needsName: boolean;
};

/** What the card of an open picker shows. */
export function OptionList({ options, searchPlaceholder, onChoose, needsName }: Props) {
  // Options are compared by identity further down, so the host should pass the same array between
  // renders. A fresh array with equal content ends the narrowing until the next letter is typed.
  const [search, setSearch] = useState({ text: '', options });
  /** The typed letter is drawn first, and the rows follow as fast as the phone can. */
  const wanted = useDeferredValue(search);
  /** A new list is shown whole, whatever was typed before it came. */
  const isNarrowed = wanted.text !== '' && wanted.options === options;
  // Keeps the same array while neither list nor search changes, so that a letter still waiting to
  // be applied doesn't cause another search.
  const rows = useMemo(
    () => (isNarrowed ? searchOptions(options ?? [], wanted.text) : options),
    [options, isNarrowed, wanted.text],
  );
  // Asks the whole list, not the narrowed rows: otherwise the icon column and the dividers could
  // come and go while somebody types.
  const withGlyphs = hasGlyphs(options);
  return (
    <>
      {searchPlaceholder !== undefined && (
        <SearchField
          value={search.text}
          onChangeText={(text) => setSearch({ text, options })}
          placeholder={searchPlaceholder}
          style={styles.search}
        />
      )}
      {rows ? (
        <SearchedList
          search={isNarrowed ? wanted.text : ''}
          data={rows}
          renderItem={({ item, index }) => (
            <OptionRow
              option={item}
              position={index}
              withGlyph={withGlyphs}
              needsName={needsName}
              onChoose={onChoose}
            />
          )}
          ItemSeparatorComponent={withGlyphs ? undefined : Divider}
          ListEmptyComponent={searchPlaceholder === undefined ? undefined : NoData}
          initialNumToRender={16}
          contentContainerStyle={[styles.rows, withGlyphs && styles.spaced]}
        />
      ) : (
        <View style={styles.row}>
          <RowText title="No Option" description="Option choices empty" />
        </View>
      )}
    </>
  );
}

type OptionRowProps = Pick<Props, 'needsName' | 'onChoose'> & {
  option: PickerOption;
  position: number;
  /**
   * Reserves the icon column even for an option that has no icon, so that all names start at the
   * same distance from the edge.
   */
  withGlyph: boolean;
};

/**
 * Typing renders the list again, and the memo spares rows whose props are unchanged. It helps only
 * as long as the host passes a stable `onChoose`.
 */
const OptionRow = memo(({ option, position, withGlyph, needsName, onChoose }: OptionRowProps) => {
  const { name, description, mIcon, mcIcon } = option;
  // This one condition governs the tap, the title and the arrow, so a row that can't be chosen
  // doesn't look as if it could. With both icons given, `mIcon` is the one drawn.
  const canBeChosen = Boolean(name) || !needsName;
  return (
    <Pressable
      role="button"
      disabled={!canBeChosen}
      onPress={() => onChoose(option, position)}
      {...pressFeedback(materialTheme.colors.disabled, styles.row)}
    >
      {withGlyph && (
        <View style={styles.glyph}>
          {mIcon ? (
            <MaterialIcons aria-hidden name={mIcon} size={24} color={tailwindColors.red500} />
          ) : (
            mcIcon && <Icon name={mcIcon} size={24} color={tailwindColors.red500} />
          )}
        </View>
      )}
      <RowText title={canBeChosen ? name : 'No Data'} description={description} />
      {canBeChosen && <Icon name="chevron-right" size={24} color={materialTheme.colors.placeholder} />}
    </Pressable>
  );
});

/**
 * Also serves the "No Option" row, which is no button. An empty description leaves out its line
 * altogether.
 */
const RowText = ({ title, description }: { title?: string | null; description?: string | null }) => (
  <View style={styles.texts}>
    <Text style={styles.title}>{title}</Text>
    {description ? <Text style={styles.description}>{description}</Text> : null}
  </View>
);

/**
 * Used only for lists without icons; those with icons get 5 of padding above and below the rows
 * instead.
 */
const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  search: {
    borderWidth: 0,
    borderBottomWidth: 1,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  rows: { flexGrow: 1 },
  spaced: { paddingVertical: 5 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingVertical: 8, paddingHorizontal: 16 },
  glyph: { width: 24, marginRight: 5 },
  texts: { flex: 1, marginRight: 8 },
  title: { fontSize: 16, color: materialTheme.colors.text },
  description: { fontSize: 14, color: materialTheme.colors.placeholder },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: 'rgba(0, 0, 0, 0.12)' },
});
