/*
 * Turns touches on the chat button into its position, its dismissal or the opening of the chat.
 * The position is the sum of a lasting offset and the translation of the current drag; on release
 * the translation is folded into the offset, which then springs sideways and glides vertically.
 * The gesture callbacks work on shared values, and calls that need the JavaScript side, such as
 * haptics, navigation and the dismissed flag, go through scheduleOnRN. As the offsets live in this
 * hook, they last as long as the component that calls it.
 */
import { Dimensions } from 'react-native';
import { useExclusiveGestures, usePanGesture, useTapGesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  interpolate,
  ReduceMotion,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDecay,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { navigationRef } from '@/context/navigation';
import { haptics } from '@/platform/haptics';
import { FAB_SIZE } from './constants';
import { setGlobalChatFabDismissed } from './dismissed';
import { isNearTarget, isOnCross, restingX, verticalBounds } from './geometry';

/** Read once: later changes of the window are not followed. */
const screen = Dimensions.get('window');
const SPRING = { damping: 18, stiffness: 180, mass: 0.9 };

const triggerHaptic = haptics.play;
const dismiss = () => setGlobalChatFabDismissed(true);
const openChat = () => navigationRef.navigate('ChatbotSupport');

/** Plays the haptic each time the level rises past its middle. */
function useHapticAtHalf(level: SharedValue<number>) {
  useAnimatedReaction(
    () => level.get() > 0.5,
    (isAbove, wasAbove) => {
      // The previous value is null on the first run, so the strict comparison keeps that run
      // silent.
      if (isAbove && wasAbove === false) scheduleOnRN(triggerHaptic, 'impactMedium');
    },
  );
}

/** Drag, fling, hide and tap of the chat button, and the animated styles that place it and draw its drop target. */
export function useChatFabGestures(insets: EdgeInsets) {
  const offsetX = useSharedValue(screen.width - FAB_SIZE - 16);
  const offsetY = useSharedValue(screen.height - FAB_SIZE - 120);
  const translateX = useSharedValue(0);
  const translateY = useSharedValue(0);
  /** From 0 to 1 once a drag has lasted; shows the drop target. */
  const isDragging = useSharedValue(0);
  const overTarget = useSharedValue(0);

  const isOverTarget = () => {
    'worklet';
    // Where the button is now, by its top left corner, as the geometry functions expect.
    const [x, y] = [offsetX.get() + translateX.get(), offsetY.get() + translateY.get()];
    return isDragging.get() > 0.5 && isNearTarget(x, y, insets, screen);
  };

  const drag = usePanGesture({
    onActivate: () => {
      // The wait is no decoration: without it, a quick flick over the target would hide the button.
      isDragging.set(withDelay(500, withTiming(1, { duration: 200 }), ReduceMotion.Never));
    },
    onUpdate: (event) => {
      translateX.set(event.translationX);
      translateY.set(event.translationY);
      overTarget.set(isOverTarget() ? 1 : 0);
    },
    onDeactivate: (event) => {
      // Asked before the fade-out starts, because the answer depends on isDragging still being
      // above 0.5.
      const isDropped = isOverTarget();
      // Also ends a wait that is still running, so a short drag never brings up the target.
      cancelAnimation(isDragging);
      isDragging.set(withTiming(0, { duration: 150 }));
      overTarget.set(0);
      if (isDropped) {
        scheduleOnRN(triggerHaptic, 'notificationSuccess');
        scheduleOnRN(dismiss);
        // The offset is left alone, so the button returns to where this drag began and will be
        // there when it is shown again.
        translateX.set(0);
        translateY.set(0);
        return;
      }
      // Moves the translation into the offset. The sum stays the same, so nothing jumps, and the
      // next drag can count from zero.
      const [x, y] = [offsetX.get() + translateX.get(), offsetY.get() + translateY.get()];
      offsetX.set(x);
      offsetY.set(y);
      translateX.set(0);
      translateY.set(0);
      offsetX.set(withSpring(restingX(x, event.velocityX, insets, screen), { ...SPRING, velocity: event.velocityX }));
      const bounds = verticalBounds(insets, screen);
      // With bounds of 32 and 712, a release at 750 gives 712 and springs there; one at 500 is
      // left as it is and glides on at the speed of the finger, stopping at the bounds.
      const inside = Math.min(Math.max(y, bounds[0]), bounds[1]);
      offsetY.set(
        inside === y
          ? withDecay({ velocity: event.velocityY, deceleration: 0.995, clamp: bounds })
          : withSpring(inside, SPRING), // dragged partly off the screen
      );
    },
  });

  const tap = useTapGesture({
    onDeactivate: ({ x, y, canceled }) => {
      if (canceled) return;
      // The cross has no control of its own: the place of the tap within the button tells hiding
      // from opening.
      if (isOnCross(x, y)) {
        scheduleOnRN(triggerHaptic, 'impactLight');
        scheduleOnRN(dismiss);
      } else scheduleOnRN(openChat);
    },
  });

  useHapticAtHalf(isDragging);
  useHapticAtHalf(overTarget);

  const fabStyle = useAnimatedStyle(() => ({
    left: offsetX.get() + translateX.get(),
    top: offsetY.get() + translateY.get(),
  }));
  const gradientStyle = useAnimatedStyle(() => ({ opacity: isDragging.get() }));
  const targetWrapStyle = useAnimatedStyle(() => ({ opacity: isDragging.get() }));
  const targetCircleStyle = useAnimatedStyle(() => {
    const isOver = overTarget.get() > 0.5;
    // overTarget is set to 0 or 1 without an animation, so size and colours switch together at
    // once.
    return {
      transform: [{ scale: interpolate(overTarget.get(), [0, 1], [1, 1.2], 'clamp') }],
      backgroundColor: isOver ? '#1565C0' : '#1c1c1ecc',
      borderColor: isOver ? '#1565C0' : '#ffffff80',
    };
  });

  // The order gives the drag precedence: a tap counts only once the drag has failed.
  return { composed: useExclusiveGestures(drag, tap), fabStyle, gradientStyle, targetWrapStyle, targetCircleStyle };
}
