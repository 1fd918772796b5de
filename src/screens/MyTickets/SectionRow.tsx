/*
 * Draws the heading band above a group of tickets, with a wider gap on request.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';

type Props = { title: string; hasGap: boolean };

/**
 * Both props are plain values, so memo skips the drawing whenever title and gap are the same.
 */
export const SectionRow = memo(({ title, hasGap }: Props) => (
  <Text role="heading" aria-level={2} style={[styles.band, hasGap && styles.gap]}>
    {title}
  </Text>
));

const styles = StyleSheet.create({
  band: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    fontSize: 13,
    fontWeight: '600',
    color: greys.text,
    backgroundColor: greys.line,
  },
  gap: { marginTop: 16 },
});
