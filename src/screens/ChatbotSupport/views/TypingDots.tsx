/*
 * Draws three dots that brighten and rise in an endless loop, read out as one image with one
 * label. Each dot drives its own shared value between 0 and 1, from which its style follows.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { palette } from '../palette';

const step = { duration: 400, easing: Easing.inOut(Easing.ease) };

/** An answer is on its way. */
export const TypingDots = () => (
  <View accessible role="img" aria-label="Asisten sedang mengetik" style={styles.row}>
    {[0, 150, 300].map((delay) => (
      <Dot key={delay} delay={delay} />
    ))}
  </View>
);

/** It waits in every round, so the dots drift apart. */
function Dot({ delay }: { delay: number }) {
  const height = useSharedValue(0);
  useEffect(() => {
    // A round is the delay, 400 ms up and 400 down: 800, 950 and 1100 ms for the three dots. It
    // ends at 0, where the next begins, so nothing jumps. -1 repeats for ever.
    height.set(withRepeat(withSequence(withDelay(delay, withTiming(1, step)), withTiming(0, step)), -1));
    // The loop has no end of its own.
    return () => cancelAnimation(height);
  }, [delay, height]);
  // At rest a dot is at 0.3 opacity; halfway it is at 0.65 and 1.5 higher.
  const motion = useAnimatedStyle(() => ({
    opacity: 0.3 + 0.7 * height.get(),
    transform: [{ translateY: -3 * height.get() }],
  }));
  return <Animated.View style={[styles.dot, motion]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, height: 12 },
  dot: { width: 7, height: 7, borderRadius: 3.5, backgroundColor: palette.muted },
});
