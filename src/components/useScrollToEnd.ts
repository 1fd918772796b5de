import { type ComponentRef, type RefObject, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

/** Brings the end of a page into view when `condition` first holds, once what it has added is laid out. */
export function useScrollToEnd(scroll: RefObject<ComponentRef<typeof ScrollView> | null>, condition: boolean) {
  const isDone = useRef(false);
  useEffect(() => {
    if (!condition || isDone.current) return;
    const timer = setTimeout(() => {
      isDone.current = true;
      scroll.current?.scrollToEnd({ animated: true });
    }, 250);
    return () => clearTimeout(timer);
  }, [scroll, condition]);
}
