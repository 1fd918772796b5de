/*
 * Draws records as a searchable list of cards, each with an icon, one or two texts and a chevron.
 * The caller narrows `items` itself; `search` only tells the list whether it is narrowed. Data
 * passes from `renderItem`, which turns a record into texts, to a memorised card, and a press
 * hands the whole record back through `onSelect`. Both callbacks have to last between drawings, or
 * the memorising is lost.
 */
import { memo, useCallback } from 'react';
import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';
import { greys } from '@/theme/greys';
import { Text } from '../Text';
import { type GlyphName, Icon } from './Icon';
import { SearchedList } from './SearchedList';

export type SheetItemText = {
  primary: string;
  secondary?: string;
  /** The second text is cut at its end after so many. */
  secondaryLines?: number;
};

/**
 * Shared by all cards of a list.
 */
type Look = { itemIcon: GlyphName; itemIconColor: ColorValue; itemIconBackgroundColor: ColorValue };

type Props<Item> = Look & {
  /** What has found them; "" for all. */
  search: string;
  items: readonly Item[];
  /**
   * Gives the texts of a card, not an element, in spite of its name. It runs while the list draws,
   * so it should be quick.
   */
  renderItem: (item: Item) => SheetItemText;
  onSelect: (item: Item) => void;
  /**
   * The three `empty` properties show in place of the cards while `items` is empty, whether a
   * search found nothing or there was nothing to begin with.
   */
  emptyIcon: GlyphName;
  emptyText: string;
  emptySubtext: string;
};

function CardList<Item>({
  search,
  items,
  renderItem,
  onSelect,
  emptyIcon,
  emptyText,
  emptySubtext,
  ...look
}: Props<Item>) {
  // Taken apart because `look` is a new object at each drawing. As a dependency below, it would
  // make `renderCard` new each time too.
  const { itemIcon, itemIconColor, itemIconBackgroundColor } = look;
  // The list sees a new function as a reason to draw its rows again, so this one changes only with
  // what a card shows or does.
  const renderCard = useCallback(
    ({ item }: { item: Item }) => (
      <Card
        {...renderItem(item)}
        item={item}
        itemIcon={itemIcon}
        itemIconColor={itemIconColor}
        itemIconBackgroundColor={itemIconBackgroundColor}
        onSelect={onSelect}
      />
    ),
    [renderItem, itemIcon, itemIconColor, itemIconBackgroundColor, onSelect],
  );
  return (
    <SearchedList
      search={search}
      data={items}
      renderItem={renderCard}
      ListEmptyComponent={
        <View style={styles.empty}>
          <Icon name={emptyIcon} size={48} color="#D1D5DB" />
          <Text style={styles.emptyText}>{emptyText}</Text>
          <Text style={styles.emptySubtext}>{emptySubtext}</Text>
        </View>
      }
      initialNumToRender={8}
      maxToRenderPerBatch={4} // ten at once are a long frame on a slow phone
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.cards}
    />
  );
}

/** Memorised, with properties that last: a typed letter is there before the cards that it leaves. */
export const SelectionCards = memo(CardList) as typeof CardList;

/**
 * The texts arrive as separate properties, so `memo` compares them by their contents, although
 * `renderItem` may build a new object each time.
 */
type CardProps<Item> = SheetItemText & Look & { item: Item; onSelect: (item: Item) => void };

const ItemCard = <Item,>({ item, primary, secondary, secondaryLines, onSelect, ...look }: CardProps<Item>) => (
  <Pressable
    role="button"
    onPress={() => onSelect(item)}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
  >
    <View style={[styles.circle, { backgroundColor: look.itemIconBackgroundColor }]}>
      <Icon name={look.itemIcon} color={look.itemIconColor} />
    </View>
    <View style={styles.texts}>
      <Text style={styles.primary}>{primary}</Text>
      {secondary ? (
        <Text numberOfLines={secondaryLines} style={styles.secondary}>
          {secondary}
        </Text>
      ) : null}
    </View>
    <Icon name="chevron-right" color="#D1D5DB" />
  </Pressable>
);
/**
 * `SearchedList` keys by position, so a narrowed list hands other records to the cards already
 * there. Those whose record and texts stayed the same aren't drawn again. The cast restores the
 * type parameter that `memo` drops.
 */
const Card = memo(ItemCard) as typeof ItemCard;

/**
 * `list` doesn't grow, so a few cards take only their own height, but it shrinks, so many of them
 * scroll within the space there is.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  cards: { paddingTop: 16, paddingHorizontal: 20, paddingBottom: 24 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.05)',
  },
  pressed: { opacity: 0.7 },
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  primary: { fontSize: 16, fontWeight: '600', color: '#111827' },
  secondary: { fontSize: 13, color: greys.muted },
  empty: { alignItems: 'center', paddingVertical: 60 },
  emptyText: { marginTop: 16, textAlign: 'center', fontSize: 16, fontWeight: '600', color: greys.muted },
  emptySubtext: { marginTop: 4, textAlign: 'center', fontSize: 14, color: greys.hint },
});
