/*
 * Frames the caller's rows in a card, under a heading and a thin line.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, Text } from '@/components/kit';
import { greys } from '@/theme/greys';

/** A summary in rows of figures. */
export const FigureCard = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <Card style={styles.card}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    <View style={styles.rule} />
    {children}
  </Card>
);

/**
 * The rows become direct children of the card, so its gap of 12 separates title, line and rows
 * alike and the rows need no margins.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  title: { fontSize: 15, fontWeight: '700', color: greys.title },
  rule: { height: 1, backgroundColor: greys.line },
});
