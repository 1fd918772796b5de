import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';
import { Icon } from './Icon';

/** Stands in the place of a history to which nothing has been added yet. */
export const NoHistory = () => (
  <View style={styles.fill}>
    <Icon name="package-variant" size={50} color={tailwindColors.grey500} />
    <Text style={styles.text}>Belum ada riwayat</Text>
  </View>
);

const styles = StyleSheet.create({
  fill: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  text: { fontSize: 14, color: colors.darkGrey },
});
