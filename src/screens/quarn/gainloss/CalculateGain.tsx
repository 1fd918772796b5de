/*
 * Centres the chart of gains and losses and passes its props on, without minDomain, so the chart
 * finds its own lowest value.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { GainLossChart } from './GainLossChart';

export const CalculateGain = ({ data, hmBase, jobsite }: Omit<ComponentProps<typeof GainLossChart>, 'minDomain'>) => (
  <View style={styles.column}>
    <GainLossChart data={data} hmBase={hmBase} jobsite={jobsite} />
  </View>
);

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
