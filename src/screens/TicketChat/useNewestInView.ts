import { type ComponentRef, useCallback, useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ScrollView } from '@/components/kit';
import { keyboard } from '@/platform/keyboard';

/** Once what is new has been laid out, and the keyboard stands. */
const SCROLLS_AFTER = 600;

/** A conversation opens at its end, stays there while its room shrinks, and goes there when it has got more messages than ever. */
export function useNewestInView(messageCount: number) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const isAtEnd = useRef(true);
  const highestCount = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const showNewest = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => scroll.current?.scrollToEnd({ animated: true }), SCROLLS_AFTER);
  }, []);
  useEffect(() => () => clearTimeout(timer.current), []);

  useEffect(() => {
    if (messageCount <= highestCount.current) return;
    highestCount.current = messageCount;
    showNewest();
  }, [messageCount, showNewest]);

  useEffect(() => keyboard.onShown(showNewest), [showNewest]);

  return {
    showNewest,
    scrolling: {
      ref: scroll,
      scrollEventThrottle: 16,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
        isAtEnd.current = contentOffset.y + layoutMeasurement.height + 8 >= contentSize.height;
      },
      onLayout() {
        if (isAtEnd.current) scroll.current?.scrollToEnd({ animated: false });
      },
    },
  };
}
