/*
 * Draws a titled card with one row for each label and value, and whatever children come after
 * them.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Card, FigureRow, Text } from '@/components/kit';
import { greys } from '@/theme/greys';

/**
 * The label is also the row's key, so it must not occur twice on one card.
 */
export type Fact = readonly [label: string, value: string];

type Props = PropsWithChildren<{ title: string; facts?: Fact[] }>;

export const FactCard = ({ title, facts = [], children }: Props) => (
  <Card style={styles.card}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {facts.map(([label, value]) => (
      <FigureRow key={label} label={label} value={value} />
    ))}
    {children}
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 10, borderRadius: 12 },
  title: { fontSize: 15, fontWeight: '700', color: greys.title },
});
