/*
 * Draws the disc, its rings and the pointer, and leaves touches to others. The views are nested by
 * movement: the outermost slides the whole wheel down when it is hidden, the next turns the disc,
 * and the one inside dims the slices. Rings and pointer lie outside the turning view, so they
 * slide but never turn. The turning and sweeping styles come from the caller; sliding and dimming
 * follow from `sunk`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle, Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { degreesPerSegment, sliceOutline } from './geometry';
import { Slices } from './Slices';

type Props = ComponentProps<typeof Slices> & {
  /** How much of it, from its top, lies within the caller's area. */
  shownHeight: number;
  /** How far a hidden wheel lies lower, or 0. */
  sunk: number;
  discStyle: AnimatedStyle<ViewStyle>;
  /**
   * Applied inside the turning disc, so the highlight moves with the slices in addition to its own
   * movement.
   */
  sweepStyle: AnimatedStyle<ViewStyle>;
};

/** The pointer reaches 5 above the wheel, and its glow as much again. */
const POINTER_ROOM = 10;

const sliding = { duration: 200, easing: Easing.out(Easing.cubic) };

/** What is seen of the wheel. Whatever moves is drawn once, in a view of its own that is turned, scaled or moved. */
export function Wheel({ shownHeight, sunk, discStyle, sweepStyle, ...slices }: Props) {
  const { wheelList, radius } = slices;
  const wheelStyle = useAnimatedStyle(() => ({ transform: [{ translateY: withTiming(sunk, sliding) }] }));
  const slicesStyle = useAnimatedStyle(() => ({ opacity: withTiming(sunk ? 0.25 : 1, { duration: 200 }) }));

  const circle = { width: 2 * radius, height: 2 * radius, borderRadius: radius };
  // `sliceWidth` is the chord across a slice's outer edge, the widest part of the highlight. With
  // 24 slices and a radius of 200, half a slice is 7.5 degrees and the chord 400 × sin 7.5° ≈ 52.
  // The view box crops the disc to that strip, so the highlight's picture is no larger than
  // needed. An empty list still gives a width, as `degreesPerSegment` then returns 1.
  const halfSlice = degreesPerSegment(wheelList.length) / 2;
  const sliceWidth = 2 * radius * Math.sin((halfSlice * Math.PI) / 180);
  return (
    <View aria-hidden style={[styles.frame, { height: shownHeight + POINTER_ROOM }]}>
      <Animated.View style={wheelStyle}>
        <Animated.View style={[styles.disc, circle, discStyle]}>
          <Animated.View style={slicesStyle}>
            <Slices {...slices} />
            <Animated.View style={[styles.sweep, sweepStyle]}>
              <Svg width={sliceWidth} height={radius} viewBox={`${radius - sliceWidth / 2} 0 ${sliceWidth} ${radius}`}>
                <Path d={sliceOutline(-90 - halfSlice, -90 + halfSlice, radius)} fill="rgba(64, 115, 158, 0.45)" />
              </Svg>
            </Animated.View>
          </Animated.View>
        </Animated.View>
        <View style={[styles.ring, styles.innerRing, circle]} />
        <View style={[styles.ring, styles.outerRing, circle]} />
        <Svg width={30} height={40} viewBox="-5 -5 30 40" style={styles.pointer}>
          <Path d="M0,0H20L10,30Z" stroke="#ffffff60" strokeWidth={10} strokeLinejoin="round" />
          <Path d="M0,0H20L10,30Z" stroke="#ffffff80" strokeWidth={5} strokeLinejoin="round" />
          <Path d="M0,0H20L10,30Z" fill="#40739e" />
        </Svg>
      </Animated.View>
    </View>
  );
}

/**
 * The frame's `overflow` cuts off the lower part of the disc and whatever slides down. Its padding
 * equals the pointer's negative `top`; without it the pointer's upper edge would be cut too. The
 * highlight is as high as the radius, so `transformOrigin: 'bottom'` makes the disc's centre its
 * pivot.
 */
const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingTop: POINTER_ROOM,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  disc: { backgroundColor: '#fff' },
  sweep: { position: 'absolute', top: 0, alignSelf: 'center', transformOrigin: 'bottom' },
  ring: { position: 'absolute', top: 0, left: 0 },
  innerRing: { borderWidth: 4, borderColor: 'rgba(255,255,255,0.7)' },
  outerRing: { borderWidth: 1, borderColor: 'rgba(180,180,180,0.5)' },
  pointer: { position: 'absolute', top: -POINTER_ROOM, alignSelf: 'center' },
});
