/*
 * Draws the chat button's face and keeps it moving without rendering again: the animations write
 * to shared values and the animated styles read them. A frame callback turns the gradient ring
 * through its angle, while an endless sequence on the scale shrinks and regrows the white disc
 * above it. The layers stack in the order they are written, so the disc hides the ring, and the
 * icon and the cross lie on top. The frame takes no touches itself; the cross is only drawn here.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useFrameCallback,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { greys } from '@/theme/greys';
import { Icon } from '../kit/Icon';
import { FAB_SIZE, INNER_LARGE, SCALE_SMALL, SPECTRUM, SPEED_CYCLE, SPEED_FAST, SPEED_SLOW } from './constants';

/**
 * Larger than the round window of 64 through which it is seen, so the square fills the circle at
 * any angle: its edges stay 48 from the centre, the window's rim 32.
 */
const RING_SIZE = 96;
const SPRING = { damping: 5, stiffness: 280, mass: 0.8 };

/** The button's face: a turning ring of blues that a breathing white disc shows and covers again. */
export function ChatFabInner() {
  const angle = useSharedValue(0);
  // Null until the first frame, which only notes its time because there is no earlier one to
  // measure from.
  const lastFrame = useSharedValue<number | null>(null);
  const scale = useSharedValue(1);

  const isStill = useReducedMotion();
  useFrameCallback(({ timestamp }) => {
    const last = lastFrame.get();
    lastFrame.set(timestamp);
    if (last === null) return;
    const swing = (Math.sin((2 * Math.PI * timestamp) / SPEED_CYCLE) + 1) / 2;
    const turnTime = SPEED_FAST + swing * (SPEED_SLOW - SPEED_FAST);
    // The time since the last frame sets the step, so the speed doesn't depend on the frame rate:
    // 16 ms at 2500 ms a turn add about 2.3 degrees.
    angle.set((angle.get() + ((timestamp - last) / turnTime) * 360) % 360);
  }, !isStill);

  useEffect(() => {
    // The last step moves nothing: its delay holds the disc at full size for 15 s before the next
    // round, which starts at 1 again and so without a jump.
    const breathing = withSequence(
      withSpring(SCALE_SMALL, SPRING),
      withDelay(5000, withSpring(1, SPRING)),
      withDelay(15_000, withTiming(1, { duration: 0 })),
    );
    scale.set(withRepeat(breathing, -1));
  }, [scale]);

  const ringStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  const discStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  return (
    <View style={styles.frame}>
      <View style={styles.ringClip}>
        <Animated.View style={[styles.ring, ringStyle]}>
          <LinearGradient
            colors={SPECTRUM}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </View>
      <Animated.View style={[styles.disc, discStyle]} />
      <View style={styles.icon}>
        <Icon name="headset" size={32} color="#1565C0" />
      </View>
      <View style={styles.badge}>
        <Icon name="close" size={12} color={greys.title} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: FAB_SIZE,
    height: FAB_SIZE,
    borderRadius: FAB_SIZE / 2,
    pointerEvents: 'none',
    boxShadow: '0 4px 10px #00000026',
  },
  ringClip: { ...StyleSheet.absoluteFill, borderRadius: FAB_SIZE / 2, overflow: 'hidden' },
  ring: {
    position: 'absolute',
    top: (FAB_SIZE - RING_SIZE) / 2,
    left: (FAB_SIZE - RING_SIZE) / 2,
    width: RING_SIZE,
    height: RING_SIZE,
  },
  disc: {
    position: 'absolute',
    top: (FAB_SIZE - INNER_LARGE) / 2,
    left: (FAB_SIZE - INNER_LARGE) / 2,
    width: INNER_LARGE,
    height: INNER_LARGE,
    borderRadius: INNER_LARGE / 2,
    backgroundColor: '#fff',
  },
  icon: {
    position: 'absolute',
    top: 15,
    left: 15,
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: '#E0E0E0',
    backgroundColor: '#fff',
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 1px 2px #00000033',
  },
});
