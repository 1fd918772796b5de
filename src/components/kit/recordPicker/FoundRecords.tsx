/*
 * Draws the records that a search has left, as rows that can be pressed. The filtering is done
 * before: `items` arrives narrowed, and `search` is passed along to the list. Two layers of memo,
 * one around the list and one around each row, depend on callers passing functions whose identity
 * lasts.
 */
import { memo, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { Divider } from '../Divider';
import { ListItem } from '../ListItem';
import { NoData } from '../NoData';
import { SearchedList } from '../SearchedList';

type Props<Item> = {
  /** What has found them; "" for all. */
  search: string;
  items: Item[];
  nameOf: (item: Item) => string;
  describe?: (item: Item) => string;
  /**
   * Goes unwrapped down to the row. A new function on each render would redraw every mounted row.
   */
  onChoose: (item: Item) => void;
  /** Says nothing when there is nothing. */
  isQuiet: boolean;
  isRefreshing: boolean;
  onRefresh?: () => void;
};

/**
 * `nameOf` and `describe` are called here, so that a row receives plain strings, which memo can
 * compare by value.
 */
function ItemList<Item>({ search, items, nameOf, describe, onChoose, isQuiet, isRefreshing, onRefresh }: Props<Item>) {
  const renderItem = useCallback(
    ({ item }: { item: Item }) => (
      <Row item={item} title={nameOf(item)} description={describe?.(item)} onPress={onChoose} />
    ),
    [nameOf, describe, onChoose],
  );
  return (
    <SearchedList
      search={search}
      data={items}
      renderItem={renderItem}
      ItemSeparatorComponent={Divider}
      ListEmptyComponent={isQuiet ? undefined : NoData}
      initialNumToRender={12}
      refreshing={isRefreshing}
      onRefresh={onRefresh}
      contentContainerStyle={styles.rows}
      style={styles.fill}
    />
  );
}

/** Memorised, with properties that last: neither typing nor a host that is drawn again draws the rows. */
export const FoundRecords = memo(ItemList) as typeof ItemList;

/**
 * `onPress` takes the item, and the row binds the two itself. Binding them in `renderItem` would
 * give a new function each time and defeat the row's memo.
 */
type RowProps<Item> = { item: Item; title: string; description?: string; onPress: (item: Item) => void };

const ItemRow = <Item,>({ item, title, description, onPress }: RowProps<Item>) => (
  <ListItem title={title} description={description} onPress={() => onPress(item)} style={styles.row} />
);
/**
 * `memo` loses the type parameter, and the cast brings it back.
 */
const Row = memo(ItemRow) as typeof ItemRow;

/**
 * `rows` lets the content grow to the list's height, so that whatever stands in for missing rows
 * has all the room.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  rows: { flexGrow: 1 },
  row: { minHeight: 52, paddingVertical: 8, paddingHorizontal: 16 },
});
