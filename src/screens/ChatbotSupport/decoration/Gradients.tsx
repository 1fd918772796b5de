/*
 * Draws two groups of stacked colour layers, one in the lower half of the screen and one in the
 * upper. Each layer is a fixed ramp inside an animated view, so an animation changes one opacity
 * per colour and the ramp itself stays as it is. The animated styles come from the caller; nothing
 * here starts or stops them.
 */
import { memo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { Ramp, type Stops } from './Ramp';

type LayerStyle = AnimatedStyle<ViewStyle>;
type Props = { blueStyle: LayerStyle; yellowStyle: LayerStyle; redStyle: LayerStyle };

/** Glow up from the foot of an empty conversation. */
export const WelcomeGradients = memo(
  ({ transparentStyle, blueStyle, yellowStyle, redStyle }: Props & { transparentStyle: LayerStyle }) => (
    <>
      <Animated.View style={[styles.lowerHalf, transparentStyle]}>
        <Ramp color={GREY} stops={upwards} />
      </Animated.View>
      <Animated.View style={[styles.lowerHalf, blueStyle]}>
        <Ramp color={BLUE} stops={upwards} />
      </Animated.View>
      <Animated.View style={[styles.lowerHalf, yellowStyle]}>
        <Ramp color={CYAN} stops={upwards} />
      </Animated.View>
      <Animated.View style={[styles.lowerHalf, redStyle]}>
        <Ramp color={INDIGO} stops={upwards} />
      </Animated.View>
    </>
  ),
);

/** Glow down from the top while the first answer is awaited. */
export const TopGradients = memo(({ blueStyle, yellowStyle, redStyle }: Props) => (
  <>
    <Animated.View style={[styles.upperHalf, blueStyle]}>
      <Ramp color={BLUE} stops={downwards} />
    </Animated.View>
    <Animated.View style={[styles.upperHalf, yellowStyle]}>
      <Ramp color={CYAN} stops={downwards} />
    </Animated.View>
    <Animated.View style={[styles.upperHalf, redStyle]}>
      <Ramp color={INDIGO} stops={downwards} />
    </Animated.View>
  </>
));

/**
 * The style props are named after other colours than those drawn: yellowStyle moves CYAN and
 * redStyle moves INDIGO.
 */
const GREY = '#C8C8C8';
const BLUE = '#3B82F6';
const CYAN = '#00ACC1';
const INDIGO = '#3949AB';

/**
 * These are multiplied by the opacity of the animated view around them. At the foot, a layer that
 * is half lit shows 0.32 × 0.5 = 0.16.
 */
const upwards: Stops = [
  [0, 0],
  [0.2, 0.015],
  [0.4, 0.05],
  [0.6, 0.12],
  [0.82, 0.22],
  [1, 0.32],
];
/**
 * The mirror image of upwards: 0.22 stands at 0.82 there and at 1 − 0.82 = 0.18 here. Change both
 * together to keep the two glows alike.
 */
const downwards: Stops = [
  [0, 0.32],
  [0.18, 0.22],
  [0.4, 0.12],
  [0.6, 0.05],
  [0.8, 0.015],
  [1, 0],
];

const styles = StyleSheet.create({
  lowerHalf: { position: 'absolute', right: 0, bottom: 0, left: 0, height: '50%' },
  upperHalf: { position: 'absolute', top: 0, right: 0, left: 0, height: '50%' },
});
