/*
 * Draws one card per goal, sorted by the place in its code with the highest first, showing its
 * figures and up to five stars. The list is copied before sorting because `sort` works in place
 * and would otherwise reorder the caller's array. The number before a name is the position after
 * sorting, not the place itself.
 */
import { StyleSheet, View } from 'react-native';
import { Card, Icon, LabelledValue, Text } from '@/components/kit';
import { TemporaryNote } from '@/screens/ess/sf/TemporaryNote';
import { colors } from '@/theme/colors';

type Amount = number | string | null;

type RatedGoal = {
  /** Its characters 12 to 16 are the goal's place. */
  code: string;
  goalName: string;
  plan: Amount;
  actual: Amount;
  /**
   * Already a percentage. It is cut, not rounded, so 87.9 shows as 87%, and null shows as 0%.
   */
  achievement: number | null;
  /**
   * A fraction of one, multiplied by 100 for display: 0.15 shows as "15.0%".
   */
  bobot: number;
  /** The stars that the service gives. */
  bintang: number | null;
};

/**
 * "ABCDEFGHIJK00012" gives 12. A code without digits there would give NaN, which cannot be
 * ordered, so it counts as 0.
 */
const placeOf = ({ code }: RatedGoal) => Number.parseInt(code.slice(11, 16), 10) || 0;
/**
 * A numeric string is converted first, so "12.5" shows as "12.50".
 */
const amountText = (amount: Amount) => (amount === null ? 'Belum tersedia' : Number(amount).toFixed(2));

/** Goals with the stars that the service has given them. Nothing draws it. */
export const KpiChartSummary = ({ data }: { data: RatedGoal[] }) => (
  <View style={styles.summary}>
    <View style={styles.box}>
      {[...data]
        .sort((one, other) => placeOf(other) - placeOf(one))
        .map(({ code, goalName, plan, actual, achievement, bobot, bintang }, position) => (
          <Card key={code} style={styles.card}>
            <Text style={styles.name}>{`${position + 1}${goalName}`}</Text>
            <LabelledValue label="Plan" value={amountText(plan)} />
            <LabelledValue label="Actual" value={amountText(actual)} />
            <LabelledValue label="Achievement" value={`${Math.trunc(achievement ?? 0)}%`} />
            <LabelledValue label="Weight" value={`${(bobot * 100).toFixed(1)}%`} />
            <View style={styles.stars}>
              <LabelledValue label="Rating" value="" />
              {[1, 2, 3, 4, 5].map(
                (star) => (bintang ?? 0) >= star && <Icon key={star} name="star" size={18} color="orange" />,
              )}
            </View>
          </Card>
        ))}
    </View>
    <TemporaryNote />
  </View>
);

const styles = StyleSheet.create({
  summary: { gap: 12 },
  box: { gap: 12, padding: 12, borderRadius: 16, backgroundColor: colors.solidGrey },
  card: { gap: 6 },
  name: { fontSize: 14, fontWeight: '700' },
  stars: { flexDirection: 'row' },
});
