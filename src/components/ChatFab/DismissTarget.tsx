/*
 * Draws a dark band across the top of the screen and, over it, a label with a round target below.
 * It holds no state: the gesture hook supplies the styles that fade both in and light up the
 * circle. Neither part takes touches, so they can't get in the way of the drag.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { Icon } from '../kit/Icon';
import { Text } from '../Text';
import { GRADIENT_HEIGHT, TARGET_SIZE } from './constants';

type Props = {
  /**
   * Distance of the label, not of the circle, from the top. The hit test in geometry.ts works out
   * the circle's centre from its own numbers, so a change to this layout calls for one there.
   */
  topOffset: number;
  gradientStyle: AnimatedStyle<ViewStyle>;
  targetWrapStyle: AnimatedStyle<ViewStyle>;
  targetCircleStyle: AnimatedStyle<ViewStyle>;
};

/** Where a dragged chat button is dropped to hide it. Invisible until a drag has lasted. */
export const DismissTarget = ({ topOffset, gradientStyle, targetWrapStyle, targetCircleStyle }: Props) => (
  <>
    <Animated.View aria-hidden style={[styles.band, gradientStyle]}>
      <LinearGradient colors={['#0000007f', '#00000041', '#00000000']} style={StyleSheet.absoluteFill} />
    </Animated.View>
    <Animated.View aria-hidden style={[styles.wrap, { top: topOffset }, targetWrapStyle]}>
      <Text style={styles.label}>Sembunyikan</Text>
      <Animated.View style={[styles.circle, targetCircleStyle]}>
        <Icon name="close" size={36} color="#fff" />
      </Animated.View>
    </Animated.View>
  </>
);

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: GRADIENT_HEIGHT, pointerEvents: 'none' },
  wrap: { position: 'absolute', left: 0, right: 0, alignItems: 'center', gap: 10, pointerEvents: 'none' },
  label: { color: '#fff', fontSize: 13, fontWeight: '600', textShadowColor: '#000000aa', textShadowRadius: 4 },
  circle: {
    width: TARGET_SIZE,
    height: TARGET_SIZE,
    borderRadius: TARGET_SIZE / 2,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
