import type { ComponentType } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';
import { underCreateButton } from './CreateButton';
import { EmptyListAbsensi } from './EmptyListAbsensi';
import { List } from './List';
import { SkeletonPlaceholder } from './SkeletonPlaceholder';

type Props<Item> = {
  /** What `useLoad` gives. Without `load` the list can't be pulled. */
  loaded: { data?: Item[]; isLoading: boolean; isRefreshing?: boolean; load?: () => void };
  renderItem: ListRenderItem<Item>;
  /** Says that there is nothing; null says nothing. */
  empty?: ComponentType | null;
};

const keyOf = ({ id }: { id: string }, position: number) => `${id} ${position}`;

/** Cards that load behind a skeleton. At their end is room for the button that leads to a new one. */
export const CardList = <Item extends { id: string }>({ loaded, renderItem, empty = EmptyListAbsensi }: Props<Item>) =>
  loaded.isLoading ? (
    <SkeletonPlaceholder />
  ) : (
    <List
      data={loaded.data}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ListEmptyComponent={empty ?? undefined}
      refreshing={loaded.isRefreshing}
      onRefresh={loaded.load}
      contentContainerStyle={styles.cards}
    />
  );

const styles = StyleSheet.create({
  cards: { flexGrow: 1, gap: 12, padding: 16, paddingBottom: underCreateButton },
});
