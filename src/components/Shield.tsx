import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { shield, useIsShielded } from '@/platform/shield';

/** Lies over a whole window, the page's or a card's, and takes the taps that are meant for nothing there. */
export const Shield = () => useIsShielded() && <View testID="shield" style={styles.shield} />;

/** Shields a card that opens, and what comes to light when it closes. */
export function useShield(isOpen: boolean) {
  useLayoutEffect(() => {
    if (!isOpen) return;
    shield();
    return shield;
  }, [isOpen]);
}

const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 10_000 } });
