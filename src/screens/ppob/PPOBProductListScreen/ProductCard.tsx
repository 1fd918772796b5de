/*
 * Shows a product as a pressable card with its title, price and, where there are any, a subtitle
 * and tags. The words come from getProductDisplay, the price straight from the product. The card
 * holds no selection itself: the parent passes isSelected and learns of a press through onPress,
 * which receives the whole product.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components/kit';
import type { PpobProduct } from '@/services/wallet/catalogue';
import { cardShadow } from '@/theme/cardShadow';
import { greys } from '@/theme/greys';
import { AppExt } from '@/utils/rupiah';
import { look } from '../look';
import { getProductDisplay } from '../productDisplay';

/**
 * The card is memoized, so onPress should keep its identity between renders. Lists without a
 * selection can leave isSelected out.
 */
type Props = { product: PpobProduct; onPress: (product: PpobProduct) => void; isSelected?: boolean };

/** One product with its price. */
export const ProductCard = memo(function ProductCard({ product, onPress, isSelected = false }: Props) {
  // Each tag also serves as its React key below, so the tags of one product have to differ from
  // each other.
  const { title, subtitle, tags } = getProductDisplay(product);
  // The tags are tested with "> 0" because a bare length of 0 would itself be rendered, and React
  // Native refuses a number outside a Text. In the style list later entries win, so a selected
  // card keeps its colours while the press dims it.
  return (
    <Pressable
      role="button"
      aria-pressed={isSelected}
      onPress={() => onPress(product)}
      style={({ pressed }) => [styles.card, isSelected && styles.selected, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <View style={styles.top}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text style={styles.price}>{AppExt.toRupiah(product.price, 'Rp')}</Text>
        </View>
        {subtitle && (
          <Text numberOfLines={2} style={styles.subtitle}>
            {subtitle}
          </Text>
        )}
        {tags.length > 0 && (
          <View style={styles.tags}>
            {tags.map((tag) => (
              <Text key={tag} numberOfLines={1} style={styles.tag}>
                {tag}
              </Text>
            ))}
          </View>
        )}
      </View>
      <Icon name="chevron-right" color={greys.muted} />
    </Pressable>
  );
});

/**
 * The transparent border reserves the pixel that the selected one colours, so choosing a card
 * doesn't move its content. The automatic left margin keeps the price at the right edge, both
 * beside the title and when it has wrapped under it.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: cardShadow,
  },
  selected: { borderColor: look.accent, backgroundColor: '#F3F6FF' },
  pressed: { opacity: 0.7 },
  texts: { flex: 1, gap: 2 },
  /** A title that needs the whole line has the price under it. */
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 12 },
  title: { maxWidth: '100%', fontSize: 16, fontWeight: '600', color: greys.title },
  subtitle: { fontSize: 13, color: greys.label },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 6 },
  tag: {
    maxWidth: '100%',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    fontSize: 11,
    color: greys.label,
    backgroundColor: greys.fill,
  },
  price: { marginLeft: 'auto', fontSize: 16, fontWeight: '700', color: look.accent },
});
