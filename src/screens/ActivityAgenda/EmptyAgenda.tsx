/*
 * Fills the agenda when there are no events and no search, with an icon, a short explanation and a
 * button. It holds no state: the press goes to the caller through onJoinPress, which the agenda
 * uses to open the scanner. Because the agenda hides its floating check-in button in this case,
 * this one is the way to the scanner from there.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';

/** Nothing is on: only the code of an event that the employee has come to leads on. */
export const EmptyAgenda = ({ onJoinPress }: { onJoinPress: () => void }) => (
  <View style={styles.column}>
    <View style={styles.circle}>
      <Icon name="calendar-blank-outline" size={44} color={colors.blue} />
    </View>
    <Text style={styles.title}>Belum ada event</Text>
    <Text style={styles.text}>
      {'Kamu belum tergabung di event apapun.\nDaftar event dari daftar, atau check-in dengan scan QR di lokasi.'}
    </Text>
    <Pressable role="button" onPress={onJoinPress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
      <Icon name="qrcode-scan" size={20} color={colors.white} />
      <Text style={styles.label}>Scan untuk Check-in</Text>
    </Pressable>
  </View>
);

/**
 * The radii are half the sizes, 46 of 92 and 24 of 48, which makes a circle and a pill; change
 * them together. The button's height is a minimum, so larger system text makes it grow rather than
 * cut the label.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 8, paddingTop: 56, paddingHorizontal: 24 },
  circle: {
    width: 92,
    height: 92,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 8,
    borderRadius: 46,
    backgroundColor: tailwindColors.blue50,
  },
  title: { fontSize: 17, fontWeight: '700', color: greys.title },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: greys.muted },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    marginTop: 16,
    paddingHorizontal: 22,
    borderRadius: 24,
    backgroundColor: tailwindColors.blue600,
  },
  pressed: { opacity: 0.85 },
  label: { fontSize: 15, fontWeight: '700', color: colors.white },
});
