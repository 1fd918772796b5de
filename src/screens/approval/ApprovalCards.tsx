/*
 * Lists cards that the caller draws through `renderItem`, either alone or as a whole page with a
 * back arrow on top. Cards are keyed by their position, so state inside a card stays with its
 * place and not with its item when the list changes. Missing `data` counts as an empty list.
 */
import type { ComponentProps } from 'react';
import { type FlatListProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow, List } from '@/components/kit';
import { greys } from '@/theme/greys';

type Props<Item> = Pick<FlatListProps<Item>, 'renderItem' | 'ListHeaderComponent' | 'ListEmptyComponent'> & {
  data?: Item[];
};

/** What waits, as cards below each other. */
export const ApprovalCards = <Item,>({ data = [], ...list }: Props<Item>) => (
  <List
    {...list}
    data={data}
    keyExtractor={(_, position) => String(position)}
    initialNumToRender={4}
    maxToRenderPerBatch={4}
    ListHeaderComponentStyle={styles.header}
    contentContainerStyle={styles.cards}
  />
);

type OlderProps<Item> = ComponentProps<typeof BackArrow> & Omit<Props<Item>, 'ListHeaderComponent'>;

/** The same as an older page, whose header scrolls with the cards. */
export function OlderApprovalCards<Item>({ data, renderItem, ListEmptyComponent, ...header }: OlderProps<Item>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      <ApprovalCards
        data={data}
        renderItem={renderItem}
        ListHeaderComponent={<BackArrow {...header} />}
        ListEmptyComponent={ListEmptyComponent}
      />
    </View>
  );
}

/**
 * `cards` pads the content by 16 and `header` takes that back with margins of -16 at the top and
 * sides, so the header reaches the edges while the cards stay inset. Change both together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: greys.page },
  header: { marginTop: -16, marginHorizontal: -16 },
  cards: { flexGrow: 1, gap: 12, padding: 16, paddingBottom: 32 },
});
