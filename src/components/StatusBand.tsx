import { StatusBar, type StatusBarStyle } from 'expo-status-bar';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = {
  color: ColorValue;
  /** How the system's own signs look on it. */
  style?: StatusBarStyle;
};

/** Continues a page's coloured header behind the system's status bar, which the page itself keeps clear of. */
export function StatusBand({ color, style = 'light' }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <StatusBar style={style} />
      <View style={[styles.band, { top: -top, height: top, backgroundColor: color }]} />
    </>
  );
}

const styles = StyleSheet.create({ band: { position: 'absolute', left: 0, right: 0 } });
