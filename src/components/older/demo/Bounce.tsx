/*
 * Lets a ball drop on a spring when it appears, and sends it to the same resting place at each
 * press of the button. The shared value `top` carries the position from `fall` to the animated
 * style, so the movement needs no render.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { alert } from '@/platform/alerts';

/**
 * Damping of 4 is weak against a stiffness of 158, so the ball overshoots 250 and swings before it
 * settles.
 */
const fall = () => withSpring(250, { stiffness: 158, damping: 4, mass: 1 });

export function Bounce() {
  const top = useSharedValue(150);
  useEffect(() => top.set(fall()), [top]);
  const falling = useAnimatedStyle(() => ({ transform: [{ translateY: top.get() }] }));

  function push() {
    alert('pushed !!');
    top.set(fall());
  }

  return (
    <View style={styles.room}>
      <StyledButton onPress={push} style={styles.button}>
        <Text>Press Me</Text>
      </StyledButton>
      <Animated.View style={[styles.ball, falling]}>
        <Text>Bola</Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { minHeight: 360 },
  button: { width: 150, height: 70, backgroundColor: '#fc5c65' },
  ball: {
    position: 'absolute',
    left: 160,
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'tomato',
  },
});
