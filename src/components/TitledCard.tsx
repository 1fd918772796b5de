/*
 * Frames any content as a titled block, with an optional control beside the heading. The title
 * serves twice, as the visible heading and as the region's name for screen readers, and the
 * children follow below it.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { cardShadow } from '@/theme/cardShadow';
import { greys } from '@/theme/greys';
import { Text } from './Text';

type Props = PropsWithChildren<{
  title: string;
  /** At the right of the title. */
  control?: ReactNode;
  /**
   * Comes after the card's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}>;

/** A block of the home page: a white card with a heading. */
export const TitledCard = ({ title, control, style, children }: Props) => (
  <View role="region" aria-label={title} style={[styles.card, style]}>
    <View style={styles.header}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      {control}
    </View>
    {children}
  </View>
);

/**
 * With `flexWrap` a control too wide for the row drops below the title.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 6,
    marginBottom: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: cardShadow,
  },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginBottom: 12,
  },
  title: { flexShrink: 1, fontSize: 16, fontWeight: '700', color: greys.title },
});
