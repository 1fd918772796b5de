/*
 * Stacks the payload distribution, its class names and the three trends in one column. The payload
 * report serves three of these parts: the curve and the names are both made from its range, so
 * their counts agree.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DeviceProductionReport } from '@/services/quarn/deviceReports';
import { PayloadDistribution, PayloadTable } from './PayloadDistribution';
import { distributionOf, trendOf } from './pillar';
import { EstTrend, PayloadTrend, SpeedTrend } from './trends';

/** The reports on payloads, speed, and minutes of standing empty. */
type Props = Record<'data' | 'speed' | 'est', DeviceProductionReport>;

/**
 * Memoized on the three reports by identity: a parent that renders again with the same objects
 * doesn't have the charts drawn anew.
 */
export const ProdtyPillarChart = memo(function ProdtyPillarChart({ data, speed, est }: Props) {
  return (
    <View style={styles.column}>
      <View>
        <PayloadDistribution curve={distributionOf(data)} total={data.data.total} />
        <PayloadTable data={data.data.range.data} />
      </View>
      <PayloadTrend {...trendOf('payload', data)} />
      <SpeedTrend {...trendOf('speed', speed)} />
      <EstTrend {...trendOf('est', est)} />
    </View>
  );
});

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 16, paddingBottom: 300 } });
