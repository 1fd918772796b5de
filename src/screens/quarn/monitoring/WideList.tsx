import { createContext, type PropsWithChildren, use, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type FlatListProps, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { List } from '@/components/kit';

type Place = {
  /** How far the list is scrolled sideways. */
  offset?: SharedValue<number>;
  /** The same in whole windows. */
  window: number;
};

const SidewaysContext = createContext<Place>({ window: 0 });

/** Tells of a place across a wide list whether it lies in the window, or one window beside it. */
export function useIsNear() {
  const { offset, window } = use(SidewaysContext);
  const { width } = useWindowDimensions();
  return useCallback(
    (x: number) => !offset || Math.abs(Math.floor(x / width) - window - 0.5) < 2,
    [offset, window, width],
  );
}

/** Stays in the window while the list is scrolled sideways under it, and is as wide if not said otherwise. */
export function Pinned({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const { offset } = use(SidewaysContext);
  const { width } = useWindowDimensions();
  const motion = useAnimatedStyle(() => ({ transform: [{ translateX: Math.max(offset?.get() ?? 0, 0) }] }));
  return <Animated.View style={[{ width }, style, motion]}>{children}</Animated.View>;
}

/** Knows where the window stands. Nothing but the rows' own pieces is drawn again when it reaches the next one. */
function Sideways({ offset, children }: PropsWithChildren<{ offset: SharedValue<number> }>) {
  const { width } = useWindowDimensions();
  const [window, setWindow] = useState(0);
  useAnimatedReaction(
    () => Math.max(Math.floor(offset.get() / width), 0),
    (place, last) => {
      if (last !== null && place !== last) scheduleOnRN(setWindow, place);
    },
  );
  return <SidewaysContext value={useMemo(() => ({ offset, window }), [offset, window])}>{children}</SidewaysContext>;
}

type Props<Item> = FlatListProps<Item> & {
  width: number;
  /** It moves there by itself, and again whenever it holds something else or its width changes. */
  opensOnMiddle?: boolean;
};

/** A list whose rows are wider than the window: it scrolls both ways, and draws only the rows near it. */
export function WideList<Item>({ width, opensOnMiddle = false, ...list }: Props<Item>) {
  const window = useWindowDimensions();
  const offset = useSharedValue(0);
  const follow = useAnimatedScrollHandler((event) => offset.set(event.contentOffset.x));
  const { data } = list;
  const scroll = useRef<Animated.ScrollView>(null);
  const [contentWidth, setContentWidth] = useState(0); // as it has been laid out
  const isStill = useReducedMotion();
  const middle = (contentWidth - window.width) / 2;
  useEffect(() => {
    if (!opensOnMiddle || !data?.length || middle <= 0) return;
    const timer = setTimeout(() => scroll.current?.scrollTo({ x: middle, animated: !isStill }), 150);
    return () => clearTimeout(timer);
  }, [opensOnMiddle, data, middle, isStill]);
  return (
    <Sideways offset={offset}>
      <Animated.ScrollView
        ref={scroll}
        horizontal
        onScroll={follow}
        onContentSizeChange={setContentWidth}
        scrollEventThrottle={16}
        style={styles.page}
      >
        <List initialNumToRender={6} maxToRenderPerBatch={1} {...list} style={{ width }} />
      </Animated.ScrollView>
    </Sideways>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
