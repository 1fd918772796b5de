/*
 * Draws a line as thin as the screen can show.
 */
import { StyleSheet, View } from 'react-native';

export const Divider = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: 'rgba(195,205,165,1)' },
});
