import { GestureStateManager, usePanGesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isOnDisc, snap } from './geometry';

/** At rest once nobody sees it move any more. */
const SPRING = { damping: 15, stiffness: 100, mass: 0.5, energyThreshold: 1e-6 };
const easing = Easing.out(Easing.cubic);

type Options = {
  /** The turn with which the disc shows first. */
  start: number;
  radius: number;
  /** How many slices it has. */
  count: number;
  /** A touch has left the disc where it stopped. */
  onStop: (rotation: number) => void;
  /** A sweep has filled the slice under the pointer, of a disc turned by so much. */
  onSwept: (rotation: number) => void;
};

/** Turns the disc under the finger, lets it spring to a slice, and sweeps over that. A touch stops it all. */
export function useWheelTurn({ start, radius, count, onStop, onSwept }: Options) {
  const rotation = useSharedValue(start);
  const startRotation = useSharedValue(start);
  const movedAt = useSharedValue(0);
  /** How much of the radius the sweep has filled, and the turn of the disc that it belongs to. */
  const cooldown = useSharedValue(0);
  const sweptRotation = useSharedValue(start);

  const startCooldown = (at: number) => {
    'worklet';
    sweptRotation.set(at);
    cooldown.set(0);
    cooldown.set(
      withSequence(
        withTiming(0.6, { duration: 200, easing }),
        withTiming(1, { duration: 500, easing: Easing.linear }),
        withTiming(0, { duration: 0 }, (isSwept) => {
          if (isSwept) scheduleOnRN(onSwept, at);
        }),
      ),
    );
  };

  const springTo = (to: number, velocity = 0) => {
    'worklet';
    rotation.set(
      withSpring(to, { ...SPRING, velocity }, (isAtRest) => {
        if (isAtRest && count > 0) startCooldown(to);
      }),
    );
  };

  const stop = () => {
    'worklet';
    cancelAnimation(rotation);
    cooldown.set(withTiming(0, { duration: 500, easing }));
  };

  const toDegrees = (distance: number) => {
    'worklet';
    return (distance / (2 * radius)) * 180;
  };

  const drag = usePanGesture({
    activeOffsetX: [-8, 8],
    onBegin: ({ handlerTag, x, y }) => {
      // Android asks for the whole box around the disc, and the tiles beside it are the caller's.
      if (!isOnDisc(x, y, radius)) return GestureStateManager.fail(handlerTag);
      stop();
      startRotation.set(rotation.get() - toDegrees(x));
    },
    // From here on, travel is counted anew: the disc catches up with the finger that has held it since the touch.
    onActivate: ({ x }) => startRotation.set(startRotation.get() + toDegrees(x)),
    onUpdate: ({ translationX }) => {
      rotation.set(startRotation.get() + toDegrees(translationX));
      movedAt.set(performance.now());
    },
    onDeactivate: ({ translationX, velocityX, canceled }) => {
      if (canceled) return;
      // Browsers tell the last speed of a finger that has come to rest, too.
      const speed = performance.now() - movedAt.get() < 100 ? velocityX : 0;
      const projected = startRotation.get() + toDegrees(translationX) + 0.15 * speed;
      springTo(snap(projected, count), toDegrees(speed));
    },
    onFinalize: ({ canceled }) => {
      if (canceled) scheduleOnRN(onStop, rotation.get());
    },
  });

  const discStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.get()}deg` }] }));
  const sweepStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${-sweptRotation.get()}deg` }, { scale: cooldown.get() }],
  }));

  /** Without a finger. */
  const turnTo = (to: number) => {
    stop();
    springTo(to);
  };

  return { drag, turnTo, discStyle, sweepStyle };
}
