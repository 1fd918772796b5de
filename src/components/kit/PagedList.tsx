import type { ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import type { usePagedLoad } from '../usePagedLoad';
import { List } from './List';

type Props<Item> = Omit<ComponentProps<typeof List<Item>>, 'data' | 'refreshing' | 'onRefresh'> & {
  /** What `usePagedLoad` has brought. */
  list: ReturnType<typeof usePagedLoad<Item>>;
};

/** Asks for its next page half a screen before its end, and is pulled down to begin anew. */
export const PagedList = <Item,>({ list, ...props }: Props<Item>) => (
  <List
    {...props}
    data={list.items}
    refreshing={list.isRefreshing}
    onRefresh={list.load}
    onEndReached={list.loadMore}
    onEndReachedThreshold={0.5}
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

const styles = StyleSheet.create({ foot: { height: 68, justifyContent: 'center' } });
