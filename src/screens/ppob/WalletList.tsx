import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyData, ErrorData, PagedList, Text } from '@/components/kit';
import { greys } from '@/theme/greys';

type Props<Item> = Pick<ComponentProps<typeof PagedList<Item>>, 'list' | 'renderItem'> & {
  empty: ComponentProps<typeof EmptyData>;
};

const keyOf = ({ id }: { id: string }, position: number) => id || String(position);

/** What `useWalletPages` has brought, or how far it is. */
export function WalletList<Item extends { id: string }>({ list, renderItem, empty }: Props<Item>) {
  if (list.isLoading)
    return (
      <View role="progressbar" aria-label="Memuat" style={styles.waiting}>
        <Text style={styles.waitingText}>Memuat...</Text>
      </View>
    );
  if (list.hasFailed && list.isHidden) return <ErrorData onRetry={list.load} />;
  return (
    <PagedList
      list={list}
      renderItem={renderItem}
      keyExtractor={keyOf}
      ItemSeparatorComponent={gap}
      initialNumToRender={6} // a screen full
      maxToRenderPerBatch={2} // more of such rows at once hold up the frames of a slow phone
      ListEmptyComponent={<EmptyData {...empty} />}
      contentContainerStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  waitingText: { fontSize: 14, color: greys.label },
  rows: { flexGrow: 1, padding: 16 },
  gap: { height: 12 },
});

/** Stands only between the rows. A `gap` in the style would also move the spinner at the end. */
const gap = <View style={styles.gap} />;
