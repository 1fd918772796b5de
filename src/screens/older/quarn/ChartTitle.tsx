/*
 * Centres a heading, the caller's own content and a line of days above a chart. The heading and
 * the days are each left out when not given, so a chart can pass only what it has.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';

/**
 * The days depend on `start` alone, so `end` must come with it.
 */
type Props = PropsWithChildren<{ title?: string; start?: string; end?: string }>;

export const ChartTitle = ({ title, start, end, children }: Props) => (
  <View style={styles.title}>
    {Boolean(title) && (
      <Text role="heading" aria-level={2} style={styles.name}>
        {title}
      </Text>
    )}
    {children}
    {start !== undefined && <Text style={styles.days}>{`${start} to ${end}`}</Text>}
  </View>
);

const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: 2 },
  name: { fontSize: 18, fontWeight: '600', color: greys.title },
  days: { fontSize: 12, color: greys.label },
});
