/*
 * Renders one month of the scorecard as a labelled region, with its goals sorted by the number
 * that starts their id. The cards get no onExplain, so they have no scale button. Memoised on the
 * month object, it doesn't render again while that stays the same.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import type { KpiMonth } from '@/services/ess/kpi';
import { greys } from '@/theme/greys';
import { GoalCard } from './GoalCard';
import { inOrder } from './rating';

export const KpiByMonth = memo(({ data: { month, kpi } }: { data: KpiMonth }) => (
  <View role="region" aria-label={month} style={styles.month}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {month}
    </Text>
    {inOrder(kpi).map((goal, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the goals are only ever replaced together
      <GoalCard key={position} goal={goal} />
    ))}
  </View>
));

const styles = StyleSheet.create({
  month: { gap: 12 },
  title: { marginTop: 8, fontSize: 17, fontWeight: '700', color: greys.title },
});
