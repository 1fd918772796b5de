/*
 * Draws a square of 260 in the centre of its parent, marked only at the corners, as a guide for
 * the eye. It takes no touches and plays no part in the reading of codes.
 */
import { StyleSheet, View } from 'react-native';

/** Four corners in the middle of the picture, where the code belongs. */
export const AimingFrame = () => (
  <View aria-hidden style={styles.place}>
    <View style={styles.frame}>
      <View style={[styles.corner, styles.top, styles.left, styles.topLeft]} />
      <View style={[styles.corner, styles.top, styles.right, styles.topRight]} />
      <View style={[styles.corner, styles.bottom, styles.left, styles.bottomLeft]} />
      <View style={[styles.corner, styles.bottom, styles.right, styles.bottomRight]} />
    </View>
  </View>
);

/**
 * Each corner is a box of 32 that combines two edge styles with one radius: top and left, for
 * example, pin it there and draw just those two borders, 4 thick.
 */
const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  frame: { width: 260, height: 260 },
  corner: { position: 'absolute', width: 32, height: 32, borderColor: '#fff' },
  top: { top: 0, borderTopWidth: 4 },
  bottom: { bottom: 0, borderBottomWidth: 4 },
  left: { left: 0, borderLeftWidth: 4 },
  right: { right: 0, borderRightWidth: 4 },
  topLeft: { borderTopLeftRadius: 6 },
  topRight: { borderTopRightRadius: 6 },
  bottomLeft: { borderBottomLeftRadius: 6 },
  bottomRight: { borderBottomRightRadius: 6 },
});
