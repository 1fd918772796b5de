import { useEffect, useMemo, useRef } from 'react';
import { type ColorValue, FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { RefreshControl } from '@/platform/RefreshControl';
import { colors } from '@/theme/colors';

type Props<Item> = FlatListProps<Item> & {
  /** What narrows the list. A new search begins at its first match. */
  search?: string;
  refreshColor?: ColorValue;
};

/**
 * A list that draws only the rows near the window, however long it is. With `onRefresh` it is pulled down to load again.
 * Its rows are memorised components, with properties that last: it draws all of them again whenever it adds some.
 */
export function List<Item>({ search, refreshing, onRefresh, refreshColor = colors.primary, ...list }: Props<Item>) {
  const ref = useRef<FlatList<Item>>(null);
  const shown = useRef(search);
  useEffect(() => {
    if (shown.current !== search) ref.current?.scrollToOffset({ offset: 0, animated: false });
    shown.current = search;
  }, [search]);
  return (
    <FlatList
      ref={ref}
      tabIndex={0} // rows may hold nothing to press, and the keyboard has to reach them all the same
      windowSize={3} // a slow phone keeps up with one screen above and one below, not with the usual ten
      {...list}
      {...useSeparators(list)}
      refreshControl={
        onRefresh ? (
          <RefreshControl refreshing={Boolean(refreshing)} onRefresh={onRefresh} colors={[refreshColor]} />
        ) : undefined
      }
    />
  );
}

/**
 * Makes the `gap` of the content's style a part of the rows, the header and the footer. React Native's list finds no row in a
 * gap: if the part that it keeps drawn began or ended there, it would draw all rows.
 */
function useSeparators<Item>({
  data,
  contentContainerStyle,
  ListHeaderComponentStyle,
  ListFooterComponentStyle,
}: FlatListProps<Item>) {
  const hasRows = Boolean(data?.length);
  return useMemo(() => {
    const gap = StyleSheet.flatten(contentContainerStyle)?.gap;
    if (!hasRows || typeof gap !== 'number') return;
    return {
      contentContainerStyle: [contentContainerStyle, { gap: 0 }],
      ItemSeparatorComponent: <View style={{ height: gap }} />,
      ListHeaderComponentStyle: [{ marginBottom: gap }, ListHeaderComponentStyle],
      ListFooterComponentStyle: [{ marginTop: gap }, ListFooterComponentStyle],
    };
  }, [hasRows, contentContainerStyle, ListHeaderComponentStyle, ListFooterComponentStyle]);
}
