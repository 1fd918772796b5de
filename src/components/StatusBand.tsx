import { StatusBar } from 'expo-status-bar';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Continues a page's coloured header behind the system's status bar, which the page itself keeps clear of. */
export function StatusBand({ color }: { color: ColorValue }) {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <StatusBar style="light" />
      <View style={[styles.band, { top: -top, height: top, backgroundColor: color }]} />
    </>
  );
}

const styles = StyleSheet.create({ band: { position: 'absolute', left: 0, right: 0 } });
