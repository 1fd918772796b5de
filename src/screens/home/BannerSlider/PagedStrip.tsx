import { useIsFocused } from '@react-navigation/native';
import { type ComponentRef, type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView as SystemScrollView } from 'react-native';
import { ScrollView } from '@/platform/ScrollView';
import { whenIdle } from '@/utils/start';
import { Pagination } from './Pagination';
import { SCREEN_WIDTH } from './styles';

const ADVANCE_MS = 5000;

/** One page at a time, moved by swipes and, while the home page is in front, by itself. It doesn't draw its pages again. */
export function PagedStrip({ children: pages }: { children: ReactElement[] }) {
  const isFocused = useIsFocused();
  const strip = useRef<ComponentRef<typeof SystemScrollView>>(null);
  const isHeld = useRef(false); // nothing moves under the finger
  const [currentIndex, setCurrentIndex] = useState(0);
  const [isComplete, setIsComplete] = useState(false);
  useEffect(() => whenIdle(() => setIsComplete(true)), []);

  const advance = useEffectEvent(() => {
    if (!isHeld.current) strip.current?.scrollTo({ x: ((currentIndex + 1) % pages.length) * SCREEN_WIDTH });
    isHeld.current = false; // the system may never tell that a drag has ended
  });
  useEffect(() => {
    if (!isFocused) return;
    const timer = setInterval(() => advance(), ADVANCE_MS);
    return () => clearInterval(timer);
  }, [isFocused]);

  return (
    <>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        role="group"
        accessibilityLabel="Pengumuman"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setCurrentIndex(Math.round(nativeEvent.contentOffset.x / SCREEN_WIDTH))}
        onScrollBeginDrag={() => {
          isHeld.current = true;
        }}
        onScrollEndDrag={() => {
          isHeld.current = false;
        }}
      >
        {isComplete ? pages : pages.slice(0, 1) /* the others have time */}
      </ScrollView>
      <Pagination totalItems={pages.length} currentIndex={currentIndex} />
    </>
  );
}
