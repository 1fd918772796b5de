/*
 * Draws the gains and losses of the main and the additional fleet as a waterfall with a table
 * below. Both come from one call of `ewhGainsOf`, so they always describe the same basis of hours.
 * The button switches that basis and nothing is fetched again.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FigureTable, Text, TextButton } from '@/components/kit';
import { Waterfall } from '@/components/older/Waterfall';
import type { FleetGainLoss, FleetGainLossRecord } from '@/services/older/gainLoss';
import { ChartTitle } from './ChartTitle';
import { ewhGainsOf, type HoursBasis } from './ewhGains';

type Props = {
  gainLoss: FleetGainLossRecord;
  /** The additional fleet. */
  extra: FleetGainLoss['extra'];
  start: string;
  end: string;
  minDomain: number;
  /**
   * Changes only the heading: "report" gives "Big Fleet EWH", any other value "Gain Loss".
   */
  big: string;
};

export function EwhGainLossChart({ gainLoss, extra, start, end, minDomain, big }: Props) {
  // The button shows the basis now in use, not the one it would switch to.
  const [basis, setBasis] = useState<HoursBasis>('wh');
  // The object with both fleets is built inside the callback. As a dependency it would be new on
  // every render and defeat the memo.
  const { columns, table } = useMemo(() => ewhGainsOf({ main: gainLoss, extra }, basis), [gainLoss, extra, basis]);
  return (
    <View style={styles.chart}>
      <ChartTitle start={start} end={end}>
        <View style={styles.line}>
          <TextButton title={basis.toUpperCase()} onPress={() => setBasis(basis === 'wh' ? 'ewh' : 'wh')} />
          <Text style={styles.title}>{big === 'report' ? 'Big Fleet EWH' : 'Gain Loss'}</Text>
        </View>
      </ChartTitle>
      <Waterfall columns={columns} minDomain={minDomain} isTurned />
      <View>
        <FigureTable {...table} />
        <Text style={styles.note}>OTHERS IN YELLOW SHADE</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: 18, fontWeight: '600' },
  note: { fontSize: 11 },
});
