/*
 * Shows one large button for whatever the operator has to do next, gently pulsing to draw the eye.
 * `nextStepOf` derives label, route and disabled state from the operator's data and the kind of
 * network, and a press hands the route to the host. Nothing is opened here.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { useApp } from '@/context';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { nextStepOf } from './nextStep';

/** Gets the route to open; "" asks the host to check out. */
type Props = { onKeyPress: (route: string) => void };

/**
 * Starts from the same 0.9 as the `resting` style, so there is no jump when the delay ends. It
 * alternates, so shrinking to 0.8 and growing back take 500 ms each, a second in all.
 */
const pulsing = {
  animationName: { from: { transform: [{ scale: 0.9 }] }, to: { transform: [{ scale: 0.8 }] } },
  animationDelay: 600, // 100, and one step at rest
  animationDuration: 500,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

/** Calls for the next step of an operator's day. */
export function Pulse({ onKeyPress }: Props) {
  const { label, route, isDisabled } = useApp(({ oprData, isPublicNetwork }) => nextStepOf(oprData, isPublicNetwork));
  // With reduced motion set on the device the animation is left out, and the button stays at its
  // resting scale.
  const isStill = useReducedMotion();
  return (
    <Animated.View style={[styles.resting, !isStill && pulsing]}>
      <StyledButton
        disabled={isDisabled}
        onPress={() => onKeyPress(route)}
        style={[styles.button, isDisabled && styles.disabled]}
      >
        <Ionicons aria-hidden name="move" size={24} color={colors.white} />
        <Text style={styles.label}>{label}</Text>
      </StyledButton>
    </Animated.View>
  );
}

/**
 * At the smallest scale, 0.8, the minimum height of 60 still shows as 48.
 */
const styles = StyleSheet.create({
  resting: { alignSelf: 'center', transform: [{ scale: 0.9 }] },
  /** High enough for a thumb when it is smallest. */
  button: { gap: 10, minHeight: 60, paddingHorizontal: 28, borderRadius: 30, backgroundColor: colors.darkOrange },
  disabled: { backgroundColor: greys.hint },
  label: { fontSize: 18, fontWeight: '600', color: colors.white },
});
