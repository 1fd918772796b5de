/*
 * Shows the percentage it is given, unrounded, on a badge whose colour follows from the number.
 * The colour in turn decides about the blinking: only a red badge blinks, and not when the system
 * asks for reduced motion.
 */
import { StyleSheet } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { titleFontLimit } from '@/theme/columnFontLimit';

/**
 * Alternating directions make it fade out for 600 ms and back in for another 600, without a jump.
 */
const blink = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.2 } },
  animationDuration: 600,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const;

/** How many percent of the devices are online. It calls for attention while too few are. */
export function OnlineBadge({ onlinePercentage }: { onlinePercentage: number }) {
  const isStill = useReducedMotion();
  // 90 is green, 89 and 1 are red, and 0 is gray and therefore still.
  const backgroundColor = onlinePercentage >= 90 ? '#00b894' : onlinePercentage > 0 ? 'red' : 'gray';
  return (
    <Animated.View
      role="img"
      aria-label={`Online ${onlinePercentage}%`}
      style={[styles.badge, { backgroundColor }, backgroundColor === 'red' && !isStill && blink]}
    >
      <Text maxFontSizeMultiplier={titleFontLimit} style={styles.number}>
        {onlinePercentage}
        <Text style={styles.percent}>%</Text>
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    minWidth: 52,
    marginLeft: 8,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 10,
  },
  number: { fontSize: 20, fontWeight: 'bold', color: colors.white },
  percent: { fontSize: 11 },
});
