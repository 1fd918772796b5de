/*
 * Measures its children in an inner view and animates the height of an outer one. The inner view
 * is positioned absolutely, so the frame's height does not press on what is measured.
 */
import type { PropsWithChildren } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

/** As high as its content; when that changes, it glides there. */
export function GlidingHeight({ children }: PropsWithChildren) {
  const height = useSharedValue(0);
  const gliding = useAnimatedStyle(() => ({ height: height.get() }));

  function follow({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Zero means nothing has been measured yet: the first height is set at once, later ones spring
    // from the current height.
    const isFirst = height.get() === 0;
    height.set(isFirst ? layout.height : withSpring(layout.height, { damping: 20, stiffness: 150, mass: 1 }));
  }

  return (
    <Animated.View style={[styles.frame, gliding]}>
      <View onLayout={follow} style={styles.content}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
