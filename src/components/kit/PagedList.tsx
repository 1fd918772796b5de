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
  const newest = useRef({ list, ended: undefined as Item[] | undefined });
  useEffect(() => {
    newest.current.list = list;
  });
  const loadMore = useCallback(() => {
    const { list } = newest.current;
    newest.current.ended = list.items;
    void list.loadMore();
  }, []);

  // The toolkit tells of an end only at a height where it has told of none, and in a browser only if it was drawn before the
  // finger got there. Whoever sees the last item of a list without more of them on their way would wait for ever.
  const seeLast: FlatListProps<Item>['onViewableItemsChanged'] = useCallback(
    ({ viewableItems }) => {
      const { list, ended } = newest.current;
      if (ended !== list.items && viewableItems.at(-1)?.index === list.items.length - 1) loadMore();
    },
    [loadMore],
  );

  return (
    <List
      onRefresh={list.load}
      onEndReachedThreshold={0.5}
      maxToRenderPerBatch={3}
      {...props}
      data={list.items}
      refreshing={list.isRefreshing}
      onEndReached={loadMore}
      onViewableItemsChanged={seeLast}
      ListFooterComponent={
        // Always as high: a spinner that came and went would be a new end each time, and a broken server asked without pause.
        list.hasMore ? (
          <View style={styles.foot}>
            {list.isLoadingMore && (
              <ActivityIndicator size="large" color={colors.primary} accessibilityLabel="Memuat lagi" />
            )}
          </View>
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({ foot: { height: 68, justifyContent: 'center' } });
