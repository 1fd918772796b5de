import { useEffect, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';

/**
 * For the toolkit's own animations: they run on the animation thread, where there is one. In a browser, lists would draw no more
 * rows while one lasts, and what pulses on a page underneath never ends.
 */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web', isInteraction: false };

type Motion = { duration: number } | { tension: number; friction: number };

/**
 * A number that glides to each new `target`. It is for what the start draws: the toolkit's own animations are there from
 * the beginning, while the library that moves everything else loads afterwards.
 */
export function useGlide(target: number, motion: Motion) {
  const [value] = useState(() => new Animated.Value(target));
  const newestMotion = useRef(motion);
  const last = useRef(target);
  useEffect(() => {
    if (last.current === target) return;
    last.current = target;
    const config = { ...newestMotion.current, ...nativeDriver, toValue: target };
    ('duration' in config ? Animated.timing(value, config) : Animated.spring(value, config)).start();
  }, [value, target]);
  return value;
}
