/*
 * Fills the page with a tick and two lines of thanks above the evening picture.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { MineAtDusk } from './MineAtDusk';
import { SvgCheckCircle } from './SvgCheckCircle';

/** Thanks for the report. */
export const SuccessView = () => (
  <View role="main" style={styles.page}>
    <View style={styles.thanks}>
      <SvgCheckCircle />
      <Text style={styles.text}>Terima kasih!</Text>
      <Text style={styles.text}>Laporan Anda telah terkirim.</Text>
    </View>
    <MineAtDusk />
  </View>
);

/**
 * The thanks take the spare height and never shrink. On a low screen it is the picture that gives
 * way, so the text stays whole.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  thanks: { flexGrow: 1, flexShrink: 0, alignItems: 'center', justifyContent: 'center', padding: 16 },
  text: { marginTop: 4, fontSize: 20, fontWeight: '700', textAlign: 'center', color: colors.black },
});
