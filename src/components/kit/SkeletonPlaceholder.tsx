/*
 * Shows grey cards with a band of light sweeping across them, announced to screen readers as
 * progress. With reduced motion the cards stay, without the light.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { ScrollView } from '@/platform/ScrollView';

/**
 * Read once, when the module loads.
 */
const { width } = Dimensions.get('window');
const cards = [1, 2, 3, 4, 5];

/**
 * In a window 400 wide the light travels from -400 to 400. It starts and ends outside its card,
 * which clips it, so the jump back isn't seen.
 */
const sweep = {
  animationName: { from: { transform: [{ translateX: -width }] }, to: { transform: [{ translateX: width }] } },
  animationDuration: 1200,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

/** Stands in for a list that is loading. */
export function SkeletonPlaceholder() {
  const isStill = useReducedMotion();
  return (
    <ScrollView role="progressbar" accessibilityLabel="Memuat" contentContainerStyle={styles.column}>
      {cards.map((card) => (
        <View key={card} style={styles.card}>
          {!isStill && <Animated.View style={[styles.light, sweep]} />}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { padding: 16 },
  card: { height: 100, marginBottom: 16, borderRadius: 12, overflow: 'hidden', backgroundColor: '#E1E9EE' },
  light: { width: '40%', height: '100%', backgroundColor: '#fff', opacity: 0.4 },
});
