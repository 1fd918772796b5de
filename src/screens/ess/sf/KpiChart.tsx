/*
 * Lays the scorecard out as one list whose header holds the employee's details, the overall
 * rating, the goals of the whole span and the monthly toggle. Only the months are list items, so
 * they are rendered in batches as the user scrolls. Pressing a goal's explain button stores that
 * goal, which opens the scale sheet with its limits, and closing the sheet clears it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, LabelledValue, List, StyledButton, Text } from '@/components/kit';
import { useApp } from '@/context';
import type { KpiMonth, KpiSummary } from '@/services/ess/kpi';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { numberFormat } from '@/utils/number';
import { GoalCard } from './GoalCard';
import { KpiByMonth } from './KpiByMonth';
import { type KpiLimits, overallRating } from './rating';
import { ScaleSheet } from './ScaleSheet';
import { StarRow } from './Star';
import { TemporaryNote } from './TemporaryNote';

/**
 * The value may be missing, and is passed on to the labelled row as it is.
 */
export const UserBox = ({ item, value }: { item: string; value?: string }) => (
  <LabelledValue label={item} value={value} />
);

type Props = {
  data: KpiSummary;
  /** Nothing until the months have arrived. */
  monthlyData?: KpiMonth[];
};

/** An employee's scorecard: the goals of the whole span, and those of each month on request. */
export function KpiChart({ data: { nrp, name, section, listSummary }, monthlyData }: Props) {
  // Department and position come from the signed-in user's data, whereas the number, name and
  // section come with the summary.
  const { dept, jabatan } = useApp(({ userData }) => userData);
  // Doubles as the sheet's open state: undefined means closed. A whole goal fits here because it
  // carries the four limits.
  const [scale, setScale] = useState<KpiLimits>();
  // While this is false the list gets an empty array, so no month is rendered. If it is switched
  // on before the months have arrived, the list gets undefined and fills once they come.
  const [isMonthlyShown, setIsMonthlyShown] = useState(false);
  // The sum of rating times weight, not divided by the total weight: ratings 3 and 5 weighted 0.4
  // and 0.6 give 1.2 + 3 = 4.2. Without goals it is 0, which leaves the stars unfilled.
  const overall = overallRating(listSummary);
  return (
    <>
      <List
        data={isMonthlyShown ? monthlyData : []}
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item }) => <KpiByMonth data={item} />}
        initialNumToRender={1}
        maxToRenderPerBatch={1} // a month is a screen or two
        ListHeaderComponent={
          <View style={styles.summary}>
            <Card style={styles.card}>
              <UserBox item="NRP" value={nrp} />
              <UserBox item="Nama" value={name} />
              <UserBox item="Department" value={dept} />
              <UserBox item="Section" value={section} />
              <UserBox item="Position" value={jabatan} />
            </Card>
            <Card style={styles.card}>
              <Text role="heading" aria-level={2} style={styles.title}>
                Overall Rating
              </Text>
              <View style={styles.overall}>
                <StarRow rating={overall} />
                <Text style={styles.rating}>{numberFormat(overall, 1)}</Text>
              </View>
            </Card>
            {listSummary.map((goal, position) => (
              <GoalCard
                // biome-ignore lint/suspicious/noArrayIndexKey: the goals are only ever replaced together
                key={position}
                goal={goal}
                onExplain={() => setScale(goal)}
              />
            ))}
            <StyledButton
              rippleColor={colors.almostTransparentBlack}
              onPress={() => setIsMonthlyShown(!isMonthlyShown)}
              style={styles.toggle}
            >
              <Text style={styles.toggleText}>{isMonthlyShown ? 'Hide Monthly' : 'Show Monthly'}</Text>
            </StyledButton>
          </View>
        }
        ListFooterComponent={TemporaryNote}
        contentContainerStyle={styles.content}
      />
      <ScaleSheet limits={scale} onClose={() => setScale(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16, paddingBottom: 48 },
  summary: { gap: 12 },
  card: { gap: 6 },
  title: { fontSize: 14, fontWeight: '700', color: greys.title },
  overall: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  rating: { fontSize: 24, fontWeight: '700', color: greys.title },
  toggle: { minHeight: 48, borderWidth: 1, borderColor: colors.primary, borderRadius: 12 },
  toggleText: { fontSize: 15, fontWeight: '600', color: colors.primary },
});
