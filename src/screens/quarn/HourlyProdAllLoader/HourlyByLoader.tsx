import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chart, Text } from '@/components/kit';
import type { LoaderHourlyProduction } from '@/services/quarn/fleetProduction';
import { colors } from '@/theme/colors';
import { describeLoader } from './hourCharts';

type Props = {
  /** All excavators. */
  data: readonly LoaderHourlyProduction[];
  /** The place of this one among them. */
  id: number;
  model?: string;
};

/** One excavator's production of a day, hour by hour, and the target of its model. */
export function HourlyByLoader({ data, id, model }: Props) {
  const hours = data[id]?.data;
  const { target, ...chart } = useMemo(() => describeLoader(hours ?? [], model), [hours, model]);
  return (
    <View style={styles.loader}>
      <Text style={styles.target}>{target}</Text>
      <Chart {...chart} width={470} height={170} />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { alignItems: 'center', paddingVertical: 8 },
  target: { minWidth: 35, fontSize: 10, textAlign: 'center', color: colors.white, backgroundColor: '#273c75' },
});
