/*
 * Narrows a loaded list by a typed search and gives the picked record to the host. Once the host
 * passes that record back as `val`, a `ChoiceCard` takes the place of the search and list; its
 * button reports no choice, which brings them back. The search lives in this component and
 * outlasts the choice, so `afterChoice` decides what somebody finds on returning. The picker never
 * stores the chosen record itself.
 */
import { memo, useCallback, useMemo, useState } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon } from '@/components/kit/Icon';
import { SearchedList } from '@/components/kit/SearchedList';
import { SearchField } from '@/components/kit/SearchField';
import { LoadedContent } from '@/components/LoadedContent';
import { RefreshControl } from '@/platform/RefreshControl';
import { greys } from '@/theme/greys';
import { Divider } from '../Divider';
import { ListItem } from '../ListItem';
import { NoData } from '../NoData';
import { ChoiceCard } from './ChoiceCard';

/** The host holds the choice, and hears of another one, or of none, through `onSet`. */
export type RecordPickerProps<Item> = { val?: Item | null; onSet: (item?: Item) => void };

/** What a search of exactly this text offers, to hosts that let somebody sign out there. */
const LOGOUT = 'Logout';

type Props<Item> = RecordPickerProps<Item> & {
  /** What `useLoad` has brought. */
  records: { data?: Item[]; isLoading: boolean; isRefreshing: boolean; hasFailed: boolean; load: () => unknown };
  /** Shown, and searched. */
  nameOf: (item: Item) => string;
  describe?: (item: Item) => string;
  /** Over the chosen name. */
  title: string;
  placeholder: string;
  searchIcon?: GlyphName;
  searchColor?: ColorValue;
  /** What a choice leaves of the search, for whoever changes it: all, its text over the whole list, or nothing. */
  afterChoice?: 'search' | 'text' | 'nothing';
  /** Says nothing when a search finds nothing. */
  isQuiet?: boolean;
  canRefresh?: boolean;
  /**
   * Without this, "Logout" is searched for like any other text.
   */
  logout?: { hint: string; onLogout?: () => void };
};

/** One record of a server's list, narrowed by a search, and afterwards the choice alone. */
export function RecordPicker<Item extends object>({ val, onSet, title, nameOf, ...list }: Props<Item>) {
  const { records, placeholder, searchIcon, searchColor, afterChoice = 'text', logout, canRefresh = true } = list;
  const { data = [], isRefreshing, load } = records;
  // Text and narrowing are kept apart so that the field can still show "bud" while the list below
  // is whole again.
  const [search, setSearch] = useState({ text: '', isNarrowing: false });
  // Empty whenever the list isn't narrowed. Upper case on both sides makes the search ignore case:
  // "bud" finds "Budi".
  const wanted = search.isNarrowing ? search.text.toUpperCase() : '';
  const shown = useMemo(
    () => (wanted ? data.filter((item) => nameOf(item).toUpperCase().includes(wanted)) : data),
    [data, wanted, nameOf],
  );

  // Has to stay the same function between renders, since every row receives it and is memoised.
  const choose = useCallback(
    (item: Item) => {
      // With "search" neither line applies, and the list is still narrowed when the choice is
      // undone.
      if (afterChoice === 'text') setSearch(({ text }) => ({ text, isNarrowing: false }));
      if (afterChoice === 'nothing') setSearch({ text: '', isNarrowing: false });
      onSet(item);
    },
    [onSet, afterChoice],
  );

  // Drops the narrowing but not the text, so the reloaded list appears in full until somebody
  // types again.
  function refresh() {
    setSearch(({ text }) => ({ text, isNarrowing: false }));
    load();
  }

  // Must stay below all hooks, because React needs them called in the same order whether or not
  // there is a choice.
  if (val) return <ChoiceCard title={title} name={nameOf(val)} onChange={() => onSet()} />;
  return (
    <View style={styles.fill}>
      <SearchField
        value={search.text}
        onChangeText={(text) => setSearch({ text, isNarrowing: true })}
        placeholder={placeholder}
        icon={searchIcon}
        color={searchColor}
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
          <SearchedList
            search={wanted}
            data={shown}
            renderItem={({ item }) => (
              <Row item={item} title={nameOf(item)} description={list.describe?.(item)} onPress={choose} />
            )}
            ItemSeparatorComponent={Divider}
            ListEmptyComponent={list.isQuiet && data.length > 0 ? undefined : NoData}
            initialNumToRender={12}
            refreshControl={canRefresh ? <RefreshControl refreshing={isRefreshing} onRefresh={refresh} /> : undefined}
            contentContainerStyle={styles.rows}
            style={styles.fill}
          />
        )}
      </LoadedContent>
    </View>
  );
}

type RowProps<Item> = { item: Item; title: string; description?: string; onPress: (item: Item) => void };

/**
 * Takes the item and a shared `onPress` separately. A closure made per row in the list would
 * differ on each render and defeat the memo below.
 */
const PickerRow = <Item,>({ item, title, description, onPress }: RowProps<Item>) => (
  <ListItem title={title} description={description} onPress={() => onPress(item)} style={styles.row} />
);
/**
 * `memo` loses the type parameter, so the cast restores the generic signature; it changes nothing
 * at run time.
 */
const Row = memo(PickerRow) as typeof PickerRow;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  search: { marginHorizontal: 16, marginBottom: 12 },
  rows: { flexGrow: 1 },
  row: { minHeight: 52, paddingVertical: 8, paddingHorizontal: 16 },
  glyph: { marginRight: 8 },
});
