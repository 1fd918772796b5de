/*
 * Thanks the user in an overlay with a check mark and one button that leads home. Closing the
 * overlay by other means calls onBack instead.
 */
import { StyleSheet, View } from 'react-native';
import { Button, Icon, Overlay, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

type Props = {
  /**
   * The dialog has no state of its own and stays until the owner turns this off, so both handlers
   * have to see to that.
   */
  visible: boolean;
  onHome: () => void;
  /** The system's back button. */
  onBack: () => void;
};

/** Tells that the decisions have arrived. */
export const ThanksDialog = ({ visible, onHome, onBack }: Props) => (
  <Overlay visible={visible} label="Terima kasih!" onClose={onBack} style={styles.card}>
    <View style={styles.circle}>
      <Icon name="check" size={44} color={colors.white} />
    </View>
    <Text role="heading" style={styles.title}>
      Terima kasih!
    </Text>
    <Text style={styles.text}>Approval telah berhasil terkirim ke sistem</Text>
    <Button label="Kembali ke Beranda" onPress={onHome} />
  </Overlay>
);

/**
 * In a parent 360 wide the card takes 324, in one 500 wide it stops at 400 instead of 450. The
 * circle's radius is half its side.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    width: '90%',
    maxWidth: 400,
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: colors.white,
  },
  circle: {
    width: 80,
    height: 80,
    marginBottom: 16,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#03C502',
  },
  title: { fontSize: 22, fontWeight: '700', color: greys.title },
  text: { marginTop: 4, marginBottom: 24, fontSize: 15, textAlign: 'center', color: greys.text },
});
