/*
 * Draws one target as a pressable card: a ring with its percentage, the label, and the actual
 * figure over the plan. The percentage is worked out once and decides both how far the ring fills
 * and the colour that ring and number share. The press handler arrives with the data, so the card
 * does not know where it leads.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { greys } from '@/theme/greys';
import { calculatePercentage, getProgressColor } from './achievements';
import { ProgressCircle } from './ProgressCircle';
import type { AchievementData } from './useAchievementData';

export function AchievementCard({ label, actual, plan, onPress }: AchievementData) {
  // Not capped: 30 of 20 gives 150, which the text and the spoken label show as 150% while the
  // ring is merely full. An actual that is no number, such as '-', gives 0.
  const percentage = calculatePercentage(actual, plan);
  const color = getProgressColor(percentage);
  return (
    <Pressable
      role="button"
      aria-label={`${label}: ${actual} / ${plan}, ${percentage}%`}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.ring}>
        <ProgressCircle size={56} strokeWidth={4} percentage={percentage} color={color} />
        <Text style={[styles.percentage, { color }]}>{percentage}%</Text>
      </View>
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <Text style={styles.actual}>
        {actual}
        <Text style={styles.plan}> / {plan}</Text>
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', width: '31%' },
  pressed: { opacity: 0.7 },
  ring: { alignItems: 'center', justifyContent: 'center', marginBottom: 6 },
  percentage: { position: 'absolute', fontSize: 13, fontWeight: 'bold' },
  label: { maxWidth: '100%', fontSize: 12, textAlign: 'center', color: greys.label },
  actual: { maxWidth: '100%', fontSize: 14, fontWeight: 'bold', textAlign: 'center', color: greys.title },
  plan: { fontSize: 12, fontWeight: '400', color: greys.label },
});
