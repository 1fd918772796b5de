import { type ComponentRef, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** How long a scroll of the page's own takes. */
const GLIDE = 600;

/** Scrolls the conversation to its newest message, and knows whether the user is near it. */
export function useScrolling() {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const [isNearBottom, setIsNearBottom] = useState(true);
  const isGliding = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const scrollToEnd = useCallback((delay: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      isGliding.current = true; // the button back to the end must not flash on the way
      ref.current?.scrollToEnd();
      setIsNearBottom(true);
      timer.current = setTimeout(() => {
        isGliding.current = false;
      }, GLIDE);
    }, delay);
  }, []);

  const watch = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    if (isGliding.current) return;
    const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
    setIsNearBottom(below < layoutMeasurement.height);
  }, []);

  const scrolling = useMemo(() => ({ ref, onScroll: watch, onMomentumScrollEnd: watch }), [watch]);
  return { scrolling, scrollToEnd, isNearBottom };
}
