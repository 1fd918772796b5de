/*
 * Shows an icon over a short caption, for a list that has nothing to show.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/kit/Icon';
import { Text } from '@/components/Text';
import { tailwindColors } from '@/theme/tailwindColors';
import { materialTheme } from '@/theme/themes';

export const EmptyListAbsensi = () => (
  <View style={styles.view}>
    <Icon name="history" size={75} color={tailwindColors.grey400} style={styles.icon} />
    <Text style={styles.caption}>No Data</Text>
  </View>
);

/**
 * `flex: 1` takes the room the parent gives, so the centring from top to bottom needs a parent
 * with height to spare. The padding moves the middle down a little.
 */
const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 30 },
  icon: { margin: 10 },
  caption: { fontSize: 12, lineHeight: 20, letterSpacing: 0.4, color: materialTheme.colors.placeholder },
});
