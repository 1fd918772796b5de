import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

const tiles = [1, 2, 3, 4, 5, 6, 7, 8];

const pulse = {
  animationName: { from: { opacity: 0.3 }, to: { opacity: 1 } },
  animationDuration: 800,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

/** Holds the place of the tiles while they load. */
export function SkeletonGrid() {
  const isStill = useReducedMotion();
  return (
    <Animated.View role="progressbar" accessibilityLabel="Memuat" style={[styles.grid, !isStill && pulse]}>
      {tiles.map((tile) => (
        <View key={tile} style={styles.tile}>
          <View style={styles.box} />
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: -8 },
  tile: { width: '25%', height: 93, alignItems: 'center', paddingTop: 8 },
  box: { width: 56, height: 56, borderRadius: 16, backgroundColor: '#E5E7EB' },
});
