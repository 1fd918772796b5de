/*
 * Frames its children as a card, with an optional heading line above them.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';

type Props = PropsWithChildren<{
  /**
   * Without a title, or with an empty one, the whole heading line is left out, and `right` with
   * it.
   */
  title?: string;
  /** At the far end of the title's line. */
  right?: ReactNode;
  /**
   * Comes after the card's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}>;

/** What belongs together, under its title. */
export const SectionCard = ({ title, right, style, children }: Props) => (
  <View style={[styles.card, style]}>
    {title ? (
      <View style={styles.header}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
        {right}
      </View>
    ) : null}
    {children}
  </View>
);

/**
 * The header may wrap: a wide `right` moves below a long title instead of squeezing it.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderWidth: 1, borderColor: greys.line, borderRadius: 16, backgroundColor: '#FFFFFF' },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginBottom: 8,
  },
  title: { flexShrink: 1, fontSize: 16, fontWeight: '700', color: greys.title },
});
