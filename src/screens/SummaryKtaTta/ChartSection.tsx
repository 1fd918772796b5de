/*
 * Sets a titled frame around whatever chart it is given. The title is a second-level heading, so a
 * screen reader can jump from chart to chart.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { chartConfig } from './chartConfig';

/** A chart on its ground, under its title. */
export const ChartSection = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    <View style={styles.panel}>{children}</View>
  </View>
);

/**
 * The panel has no padding at its sides, so a chart may take the full width.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  title: { marginHorizontal: 8, fontSize: 18, fontWeight: '500' },
  panel: { gap: 12, paddingVertical: 12, backgroundColor: chartConfig.backgroundColor },
});
