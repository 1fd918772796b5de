import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { shield, useIsShielded } from '@/platform/shield';

/** Lies over a page or a dialog while `shield` ignores taps. */
export const Shield = () => useIsShielded() && <View testID="shield" style={styles.shield} />;

/** Calls `shield` when something opens and when it closes: a dialog, a sheet, a bar that appears. */
export function useShield(isOpen: boolean) {
  useLayoutEffect(() => {
    if (!isOpen) return;
    shield();
    return shield;
  }, [isOpen]);
}

const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 10_000 } });
