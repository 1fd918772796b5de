/*
 * Shows one goal as a card of labelled figures, with stars and a band name for its rating
 * underneath. Rating and score are worked out here from the goal through the rating helpers, while
 * plan, actual, achievement and weight come from the goal itself. The button that explains the
 * scale appears only where the caller passes a handler.
 */
import { StyleSheet, View } from 'react-native';
import { Card, FigureRow, StyledButton, Text } from '@/components/kit';
import type { KpiGoal } from '@/services/ess/kpi';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { bandNames, figureText, ratingOf, scoreOf, unitText } from './rating';
import { StarRow } from './Star';

type BoxProps = { item: string; value: number; unit?: string };

/**
 * The label also picks the number of decimals: "Rating" has none, "Score" two and other labels
 * one. Rewording a label can therefore change how its figure is written.
 */
export function KpiBox({ item, value, unit }: BoxProps) {
  // Empty for a missing unit or the word "satuan", and then no unit is drawn after the figure.
  const shownUnit = unitText(unit);
  const figure = (
    <>
      {figureText(item, value)}
      {shownUnit && <Text style={styles.unit}> {shownUnit}</Text>}
    </>
  );
  return <FigureRow label={item} value={figure} />;
}

type Props = {
  goal: KpiGoal;
  /** Explains the goal's ratings. */
  onExplain?: () => void;
};

/** One goal with what has been reached of it, and how that is rated. */
export function GoalCard({ goal, onExplain }: Props) {
  const { goalName, plan, actual, satuan, achievement, bobot } = goal;
  // A whole number from 1 to 5, so rating - 1 is a valid index into bandNames. The weight is a
  // fraction: a bobot of 0.4 reads 40.0 %, and with a rating of 3 the score reads 1.20.
  const rating = ratingOf(goal);
  return (
    <Card style={styles.card}>
      <Text role="heading" aria-level={3} style={styles.name}>
        {goalName.toUpperCase()}
      </Text>
      <KpiBox item="Plan" value={plan} unit={satuan} />
      <KpiBox item="Actual" value={actual} unit={satuan} />
      <KpiBox item="Achievement" value={achievement} unit="%" />
      <KpiBox item="Weight" value={bobot * 100} unit="%" />
      <KpiBox item="Rating" value={rating} />
      <KpiBox item="Score" value={scoreOf(goal)} />
      <View style={styles.outcome}>
        <View style={styles.band}>
          <StarRow rating={rating} />
          <Text style={styles.bandName}>{bandNames[rating - 1]}</Text>
        </View>
        {onExplain && (
          <StyledButton
            aria-label={`KPI SCALE, ${goalName}`}
            hitSlop={6}
            rippleColor={colors.almostTransparentBlack}
            onPress={onExplain}
            style={styles.explain}
          >
            <Text style={styles.questionMark}>?</Text>
          </StyledButton>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  name: { marginBottom: 4, fontSize: 14, fontWeight: '700', color: greys.title },
  unit: { fontWeight: '400', color: greys.muted },
  outcome: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 6,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: greys.line,
  },
  band: { flex: 1, gap: 4 },
  bandName: { fontSize: 13, fontWeight: '600', color: greys.text },
  explain: { width: 36, height: 36, padding: 0, borderRadius: 18, backgroundColor: colors.elusiveblue },
  questionMark: { fontSize: 16, fontWeight: '700', color: colors.forestBlue },
});
