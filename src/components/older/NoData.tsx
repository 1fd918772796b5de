/*
 * Centres a small caption in the placeholder colour, both ways, in the room its parent leaves it.
 * It takes no props, so the wording is fixed.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { materialTheme } from '@/theme/themes';

/** Stands in the place of an empty list. */
export const NoData = () => (
  <View style={styles.fill}>
    <Text style={styles.caption}>No data</Text>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center', marginVertical: 20 },
  caption: { fontSize: 12, letterSpacing: 0.4, color: materialTheme.colors.placeholder },
});
