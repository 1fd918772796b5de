import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring, withTiming } from 'react-native-reanimated';
import { FloatingButton } from './FloatingButton';

type Props = {
  isShown: boolean;
  /** How far from the foot of the page. */
  bottom: number;
  onPress: () => void;
};

/** Leads back to the newest message. It moves after the field, once that has its new height. */
export function ScrollDownButton({ isShown, bottom, onPress }: Props) {
  const opacity = useSharedValue(0);
  const place = useSharedValue(bottom);
  useEffect(() => {
    opacity.value = withTiming(isShown ? 1 : 0, { duration: isShown ? 220 : 180 });
  }, [isShown, opacity]);
  useEffect(() => {
    place.value = withDelay(80, withSpring(bottom, { damping: 20, stiffness: 200 }));
  }, [bottom, place]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.value, bottom: place.value }));
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.place, style, { pointerEvents: isShown ? 'auto' : 'none' }]}>
      <FloatingButton name="Ke pesan terbaru" icon="chevron-down" tabIndex={isShown ? 0 : -1} onPress={onPress} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: '50%', zIndex: 11, width: 52, height: 52, marginLeft: -26 },
});
