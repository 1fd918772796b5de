import { type ComponentProps, useCallback, useEffect, useRef } from 'react';
import { ActivityIndicator, type FlatListProps, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import type { usePagedLoad } from '../usePagedLoad';
import { List } from './List';

type Props<Item> = Omit<
  ComponentProps<typeof List<Item>>,
  'data' | 'refreshing' | 'onEndReached' | 'onViewableItemsChanged' | 'ListFooterComponent'
> & {
  /** What `usePagedLoad` has brought. */
  list: ReturnType<typeof usePagedLoad<Item>>;
};

/** Asks for its next page half a screen before its end, and is pulled down to begin anew. */
export function PagedList<Item>({ list, ...props }: Props<Item>) {
  /** `asked` are the items whose end has asked for more, and `seen` the position of the last item in the window. */
  const newest = useRef({ list, asked: undefined as Item[] | undefined, seen: -1 });
  useEffect(() => {
    newest.current.list = list;
  });
  const loadMore = useCallback(() => {
    const { list } = newest.current;
    if (list.isRefreshing) return;
    newest.current.asked = list.items;
    void list.loadMore();
  }, []);

  // The toolkit tells of an end only at a height where it has told of none, only after the finger was half a screen away, and
  // in a browser only if it was drawn before the finger got there. Whoever sees the last item would wait for ever.
  const loadMoreAtLast = useCallback(() => {
    const { list, asked, seen } = newest.current;
    if (asked !== list.items && seen >= list.items.length - 1) loadMore();
  }, [loadMore]);
  const see: FlatListProps<Item>['onViewableItemsChanged'] = useCallback(
    ({ viewableItems }) => {
      const { list, seen: before } = newest.current;
      const last = list.items.length - 1;
      const seen = viewableItems.at(-1)?.index ?? -1;
      newest.current.seen = seen;
      if (before >= last && seen < last) newest.current.asked = undefined; // whoever comes back reaches the end again
      loadMoreAtLast();
    },
    [loadMoreAtLast],
  );
  useEffect(() => {
    if (!list.isRefreshing) loadMoreAtLast();
  }, [list.isRefreshing, loadMoreAtLast]);

  return (
    <List
      onRefresh={list.load}
      onEndReachedThreshold={0.5}
      maxToRenderPerBatch={3}
      {...props}
      data={list.items}
      refreshing={list.isRefreshing}
      onEndReached={loadMore}
      onViewableItemsChanged={see}
      ListFooterComponent={
        // Always as high: a spinner that came and went would be a new end each time, and a broken server asked without pause.
        list.hasMore ? (
          <View style={styles.foot}>
            {list.isLoadingMore && (
              <ActivityIndicator
                size="large"
                color={props.refreshColor ?? colors.primary}
                accessibilityLabel="Memuat lagi"
              />
            )}
          </View>
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({ foot: { height: 68, justifyContent: 'center' } });
