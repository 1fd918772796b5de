/*
 * Joins the gradient animations to the layers they move. The hook turns the two flags into styles
 * and visibility; each group is mounted only while its visibility flag holds, and that flag falls
 * once its fade has run to the end.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { TopGradients, WelcomeGradients } from './Gradients';
import { useGradientAnimations } from './useGradientAnimations';

type Props = { hasMessages: boolean; hasAnswer: boolean };

/** Over the edges that fade. What has gone out is no longer drawn. */
export const Lights = memo(function Lights({ hasMessages, hasAnswer }: Props) {
  // Called whatever is drawn, so the shared values outlive the groups that use them.
  const lights = useGradientAnimations(hasMessages, hasAnswer);
  return (
    <>
      {lights.gradientVisible && (
        <Animated.View style={[styles.group, lights.gradientContainerStyle]}>
          <WelcomeGradients {...lights} />
        </Animated.View>
      )}
      {lights.topGradientVisible && (
        <Animated.View style={[styles.group, lights.topGradientContainerStyle]}>
          <TopGradients
            blueStyle={lights.topBlueStyle}
            yellowStyle={lights.topYellowStyle}
            redStyle={lights.topRedStyle}
          />
        </Animated.View>
      )}
    </>
  );
});

/**
 * One above the zIndex of 5 in FadeEdges. Without pointerEvents 'none' these full-screen layers
 * would take the touches meant for the conversation.
 */
const styles = StyleSheet.create({ group: { ...StyleSheet.absoluteFill, zIndex: 6, pointerEvents: 'none' } });
