import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

type Props = {
  /** In milliseconds, as the delay. */
  duration: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** How everything new enters the conversation: it fades in and rises into its place. */
export function Rising({ duration, delay = 0, style, children }: Props) {
  // By hand: in a browser, an `entering` of one's own takes what has entered out of the page's flow.
  const entered = useSharedValue(0);
  useEffect(() => {
    entered.set(withDelay(delay, withTiming(1, { duration })));
  }, [delay, duration, entered]);
  const motion = useAnimatedStyle(() => ({
    opacity: entered.get(),
    transform: [{ translateY: 10 * (1 - entered.get()) }],
  }));
  return <Animated.View style={[style, motion]}>{children}</Animated.View>;
}
