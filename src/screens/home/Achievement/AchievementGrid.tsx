/*
 * Lays the cards out in rows, or shows a line of text when there are none. Either way it can hold
 * a minimum height for cards that are still to come, so that the panel does not grow when they
 * arrive.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { greys } from '@/theme/greys';
import { AchievementCard } from './AchievementCard';
import type { AchievementData } from './useAchievementData';

type Props = {
  achievements: AchievementData[];
  /** How many cards may still come: their room is kept. */
  expected?: number;
};

const PER_ROW = 3;
const ROW_HEIGHT = 102;
const GAP = 10;

export function AchievementGrid({ achievements, expected = 0 }: Props) {
  const rows = Math.ceil(expected / PER_ROW);
  // Seven expected cards make 3 rows and 3 * (102 + 10) - 10 = 326, as no gap follows the last
  // row. With none expected this is false, which a style list ignores.
  const room = rows > 0 && { minHeight: rows * (ROW_HEIGHT + GAP) - GAP };
  if (achievements.length === 0)
    return (
      <View style={[styles.nothing, room]}>
        <Text style={styles.text}>No achievement data available</Text>
      </View>
    );
  return (
    <View style={[styles.grid, room]}>
      {achievements.map((achievement) => (
        <AchievementCard key={achievement.label} {...achievement} />
      ))}
    </View>
  );
}

/**
 * Three cards of 31% and two gaps of 3.4% come to 99.8%, so a fourth card wraps.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: GAP, columnGap: '3.4%' },
  nothing: { justifyContent: 'center' },
  text: { marginVertical: 40, fontSize: 14, textAlign: 'center', color: greys.label },
});
