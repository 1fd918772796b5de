import { StyleSheet, View } from 'react-native';

const ROWS = 8;

type Props = { radius: number; height: number };

/** The top of a disc for the finger, in rows: Android knows no round areas, and beside the disc lie the caller's tiles. */
export const TouchDisc = ({ radius, height }: Props) => (
  <View style={[styles.disc, { width: 2 * radius }]}>
    {Array.from({ length: ROWS }, (_, row) => {
      const aboveCenter = radius - ((row + 0.5) / ROWS) * height;
      const width = 2 * Math.sqrt(radius ** 2 - aboveCenter ** 2);
      // Collapsed, as Android does with views that show nothing, it would take no touches.
      return <View key={width} collapsable={false} style={{ width, height: height / ROWS }} />;
    })}
  </View>
);

const styles = StyleSheet.create({ disc: { alignItems: 'center', pointerEvents: 'box-none' } });
