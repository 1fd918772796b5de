import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { Button } from './kit/Button';

/** The way out of a page that has nothing else to offer. */
export const BackButton = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.place}>
    <Button label="Kembali" backgroundColor={colors.primary} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({ place: { padding: 16 } });
