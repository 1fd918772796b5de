/*
 * Draws grey boxes in the layout of the approval tiles and lets them pulse until it is unmounted.
 * One animated opacity drives the whole grid; with reduced motion switched on it stays at 1.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, StyleSheet, View } from 'react-native';
import { greys } from '@/theme/greys';
import { nativeDriver } from '../useGlide';

const tiles = [1, 2, 3, 4, 5, 6, 7, 8];

/** Holds the place of the tiles while they load. */
export function SkeletonGrid() {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const motion = { duration: 800, isInteraction: false, ...nativeDriver }; // in a browser, lists wait until interactions end
    const fade = (toValue: number) => Animated.timing(opacity, { toValue, ...motion });
    const pulse = Animated.loop(Animated.sequence([fade(0.3), fade(1)]));
    // The answer below comes later, perhaps after unmounting; without this flag the loop would
    // then start with nobody left to stop it.
    let isShown = true;
    void AccessibilityInfo.isReduceMotionEnabled().then((isStill) => isShown && !isStill && pulse.start());
    return () => {
      isShown = false;
      pulse.stop();
    };
  }, [opacity]);
  return (
    <Animated.View role="progressbar" accessibilityLabel="Memuat" style={[styles.grid, { opacity }]}>
      {tiles.map((tile) => (
        <View key={tile} style={styles.tile}>
          <View style={styles.box} />
        </View>
      ))}
    </Animated.View>
  );
}

/**
 * Two rows of 93 less the margins of 8 above and below make 170, the minHeight that NeedApprove
 * reserves.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: -8 },
  tile: { width: '25%', height: 93, alignItems: 'center', paddingTop: 8 },
  box: { width: 56, height: 56, borderRadius: 16, backgroundColor: greys.line },
});
