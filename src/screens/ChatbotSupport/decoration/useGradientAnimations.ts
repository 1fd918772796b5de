import { useEffect, useState } from 'react';
import {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Opacities, each with the milliseconds in which it is reached. */
type Steps = readonly (readonly [opacity: number, duration: number])[];

const play = (steps: Steps) => withSequence(...steps.map(([opacity, duration]) => withTiming(opacity, { duration })));

/**
 * Each pass of a repeated animation begins at the value from which the first one has started. That may be the middle of a glow,
 * so the first pass is played apart.
 */
const playForEver = (steps: Steps) => withSequence(play(steps), withRepeat(play(steps), -1));

const FADE = { duration: 1000 };

const fadeAway = (setIsVisible: (isVisible: boolean) => void) =>
  withTiming(0, FADE, (isFinished) => {
    if (isFinished) scheduleOnRN(setIsVisible, false);
  });

const sweep = {
  grey: [[0, 800]],
  blue: [
    [0, 400],
    [1, 800],
    [1, 400],
    [0, 800],
  ],
  cyan: [
    [0, 1600],
    [1, 800],
    [1, 400],
    [0, 800],
  ],
  indigo: [
    [0, 2800],
    [1, 1200],
  ],
} satisfies Record<string, Steps>;

/** One colour after the other, within 7 seconds. */
const pulse = {
  blue: [
    [1, 1116],
    [1, 100],
    [0, 1116],
    [0, 4668],
  ],
  cyan: [
    [0, 2332],
    [1, 1116],
    [1, 100],
    [0, 1116],
    [0, 2336],
  ],
  indigo: [
    [0, 4664],
    [1, 1116],
    [1, 100],
    [0, 1120],
  ],
} satisfies Record<string, Steps>;

function useOpacity(start: number) {
  const opacity = useSharedValue(start);
  return [opacity, useAnimatedStyle(() => ({ opacity: opacity.get() }))] as const;
}

/**
 * Lights that follow the conversation: from below while it is empty, from above until the first answer has come. A group that
 * has faded is no longer to be drawn, and never comes back.
 */
export function useGradientAnimations(hasMessages: boolean, hasAnswer: boolean) {
  const [gradientVisible, setGradientVisible] = useState(true);
  const [topGradientVisible, setTopGradientVisible] = useState(true);
  const [welcome, gradientContainerStyle] = useOpacity(1);
  const [grey, transparentStyle] = useOpacity(1);
  const [blue, blueStyle] = useOpacity(0);
  const [cyan, yellowStyle] = useOpacity(0);
  const [indigo, redStyle] = useOpacity(0);
  const [top, topGradientContainerStyle] = useOpacity(0);
  const [topBlue, topBlueStyle] = useOpacity(0);
  const [topCyan, topYellowStyle] = useOpacity(0);
  const [topIndigo, topRedStyle] = useOpacity(0);

  useEffect(() => {
    grey.set(play(sweep.grey));
    blue.set(play(sweep.blue));
    cyan.set(play(sweep.cyan));
    indigo.set(play(sweep.indigo));
  }, [grey, blue, cyan, indigo]);

  useEffect(() => {
    if (hasMessages) welcome.set(fadeAway(setGradientVisible));
  }, [hasMessages, welcome]);

  useEffect(() => {
    if (!topGradientVisible) {
      for (const light of [topBlue, topCyan, topIndigo]) cancelAnimation(light);
    } else if (hasMessages) {
      top.set(withTiming(1, FADE));
      topBlue.set(playForEver(pulse.blue));
      topCyan.set(playForEver(pulse.cyan));
      topIndigo.set(playForEver(pulse.indigo));
    }
  }, [hasMessages, topGradientVisible, top, topBlue, topCyan, topIndigo]);

  // Last: where a conversation comes with its answer, the lights above go before they are seen.
  useEffect(() => {
    if (hasAnswer) top.set(fadeAway(setTopGradientVisible));
  }, [hasAnswer, top]);

  return {
    gradientVisible,
    topGradientVisible,
    gradientContainerStyle,
    topGradientContainerStyle,
    transparentStyle,
    blueStyle,
    yellowStyle,
    redStyle,
    topBlueStyle,
    topYellowStyle,
    topRedStyle,
  };
}
