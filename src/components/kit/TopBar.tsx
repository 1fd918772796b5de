/*
 * Draws a header row with a back button and a title, and colours the band behind the status bar.
 * Going back is left entirely to `onBack`.
 */
import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';
import { StatusBand } from '@/components/StatusBand';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { Icon } from './Icon';

type Props = {
  title: string;
  /**
   * The button shows an arrow alone, so a fixed spoken name tells screen readers what it does.
   */
  onBack: () => void;
  /** Behind the status bar, if that isn't to look like the header. */
  statusColor?: ColorValue;
};

/** A blue header, which goes on behind the status bar. */
export const TopBar = ({ title, onBack, statusColor = colors.azureBlue }: Props) => (
  <View style={styles.bar}>
    <StatusBand color={statusColor} />
    <Pressable
      role="button"
      aria-label="Kembali"
      onPress={onBack}
      style={({ pressed }) => [styles.back, pressed && styles.pressed]}
    >
      <Icon name="arrow-left" size={24} color={colors.white} />
    </Pressable>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
  </View>
);

/**
 * The arrow of 24 sits centred in a touch area of 48, 12 from its edge; with the row's padding of
 * 4 it starts 16 from the side. The title takes the remaining width.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 4,
    backgroundColor: colors.azureBlue,
  },
  back: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
  pressed: { opacity: 0.6 },
  title: { flex: 1, marginLeft: 8, fontSize: 20, fontWeight: '700', color: colors.white },
});
