import { useCallback, useDeferredValue, useEffect, useMemo, useRef, useState } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { LoadedContent } from '@/components/LoadedContent';
import { useShield } from '@/components/Shield';
import { greys } from '@/theme/greys';
import { Divider } from '../Divider';
import { type GlyphName, Icon } from '../Icon';
import { ListItem } from '../ListItem';
import { SearchField } from '../SearchField';
import { ChoiceCard } from './ChoiceCard';
import { FoundRecords } from './FoundRecords';

/** The host holds the choice, and hears of another one, or of none, through `onSet`. */
export type RecordPickerProps<Item> = { val?: Item | null; onSet: (item?: Item) => void };

/** What a search of exactly this text offers, to hosts that let somebody sign out there. */
const LOGOUT = 'Logout';

type Props<Item> = RecordPickerProps<Item> & {
  /** What `useLoad` has brought. */
  records: { data?: Item[]; isLoading: boolean; isRefreshing: boolean; hasFailed: boolean; load: () => unknown };
  nameOf: (item: Item) => string;
  /** What a search looks through, if not the names. */
  searched?: (item: Item) => string;
  describe?: (item: Item) => string;
  /** Over the chosen name. */
  title: string;
  placeholder: string;
  searchIcon?: GlyphName;
  searchColor?: ColorValue;
  onScan?: () => void;
  /** What a choice leaves of the search, for whoever changes it: all, its text over the whole list, or nothing. */
  afterChoice?: 'search' | 'text' | 'nothing';
  /** Says nothing when a search finds nothing. */
  isQuiet?: boolean;
  canRefresh?: boolean;
  /** The choice leaves room below, for what the host asks next. */
  isBand?: boolean;
  logout?: { hint: string; onLogout?: () => void };
};

/** One record of a server's list, narrowed by a search, and afterwards the choice alone. */
export function RecordPicker<Item extends object>({ val, onSet, title, nameOf, ...list }: Props<Item>) {
  const { records, searched = nameOf, afterChoice = 'text', logout, canRefresh = true } = list;
  const { data, isRefreshing, load } = records;
  useShield(Boolean(val)); // the choice and the list lie in each other's place
  const [search, setSearch] = useState({ text: '', isNarrowing: false });
  /** The typed letter is drawn first, and the rows follow as fast as the phone can. */
  const wanted = useDeferredValue(search.isNarrowing ? search.text.toUpperCase() : '');
  const found = useMemo(
    () => data?.filter((item) => searched(item).toUpperCase().includes(wanted)) ?? [],
    [data, wanted, searched],
  );

  const newestOnSet = useRef(onSet);
  useEffect(() => {
    newestOnSet.current = onSet;
  });
  const choose = useCallback(
    (item: Item) => {
      if (afterChoice === 'text') setSearch(({ text }) => ({ text, isNarrowing: false }));
      if (afterChoice === 'nothing') setSearch({ text: '', isNarrowing: false });
      newestOnSet.current(item);
    },
    [afterChoice],
  );

  const refresh = useCallback(() => {
    setSearch(({ text }) => ({ text, isNarrowing: false }));
    load();
  }, [load]);

  if (val) return <ChoiceCard title={title} name={nameOf(val)} isBand={list.isBand} onChange={() => onSet()} />;
  return (
    <View style={styles.fill}>
      <SearchField
        value={search.text}
        onChangeText={(text) => setSearch({ text, isNarrowing: true })}
        placeholder={list.placeholder}
        icon={list.searchIcon}
        onScan={list.onScan}
        color={list.searchColor}
        blurOnSubmit={false}
        style={styles.search}
      />
      <Divider />
      <LoadedContent {...records}>
        {logout && search.text === LOGOUT ? (
          <ListItem
            title={LOGOUT}
            description={logout.hint}
            left={<Icon name="lock-open-outline" size={24} color={greys.muted} style={styles.glyph} />}
            right={<Icon name="chevron-right" size={24} color={greys.mark} />}
            onPress={() => logout.onLogout?.()}
            style={styles.row}
          />
        ) : (
          <FoundRecords
            search={wanted}
            items={found}
            nameOf={nameOf}
            describe={list.describe}
            onChoose={choose}
            isQuiet={Boolean(list.isQuiet && data?.length)}
            isRefreshing={isRefreshing}
            onRefresh={canRefresh ? refresh : undefined}
          />
        )}
      </LoadedContent>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  search: { marginHorizontal: 16, marginBottom: 12 },
  row: { minHeight: 52, paddingVertical: 8, paddingHorizontal: 16 },
  glyph: { marginRight: 8 },
});
