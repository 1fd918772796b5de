import { useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import type { CSSStyle } from 'react-native-reanimated';
import { tailwindColors } from '@/theme/tailwindColors';

/** The background of a row that points itself out, for an `Animated` view. It blinks again when it is drawn afresh. */
export function useBlinkAnimation(
  shouldHighlight: boolean,
  baseColor: string = tailwindColors.white,
  highlightColor: string = tailwindColors.yellow200,
  duration = 250,
  iterations = 6,
) {
  return useMemo(
    (): CSSStyle<ViewStyle> => ({
      backgroundColor: baseColor,
      ...(shouldHighlight && {
        animationName: { from: { backgroundColor: baseColor }, to: { backgroundColor: highlightColor } },
        animationDuration: duration,
        animationDirection: 'alternate',
        animationIterationCount: iterations * 2,
        animationTimingFunction: 'linear',
      }),
    }),
    [shouldHighlight, baseColor, highlightColor, duration, iterations],
  );
}
