/*
 * Shows the declaration text and, below it, the button that signs and sends. It holds no state and
 * checks nothing: the parent decides when it appears and what signing does.
 */
import { StyleSheet } from 'react-native';
import { Icon, StyledButton, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

/**
 * A false `canSend` removes only the button, so the employee can go on reading the text. `onSign`
 * runs on each press; keeping a second one from sending twice is left to the caller.
 */
type Props = { onSign: () => void; canSend: boolean };

/** What the employee signs by sending. */
export const Declaration = ({ onSign, canSend }: Props) => (
  <>
    <Text style={styles.text}>
      Pernyataan di atas saya buat dengan sebenar-benarnya sebagai dasar pertimbangan atasan untuk menilai kesiapan saya
      dalam bekerja dan mengoperasikan alat dengan aman. Saya bersedia menerima sanksi sesuai Peraturan Perusahaan
      apabila terbukti memalsukan pernyataan diatas .
    </Text>
    {canSend && (
      <StyledButton onPress={onSign} style={styles.button}>
        <Text style={styles.label}>Setuju & Kirim</Text>
        <Icon name="send" size={20} color={colors.white} />
      </StyledButton>
    )}
  </>
);

const styles = StyleSheet.create({
  text: { fontSize: 13, lineHeight: 20, color: greys.text },
  button: {
    gap: 10,
    minHeight: 52,
    borderRadius: 12,
    backgroundColor: colors.darkOrange,
    boxShadow: '0 4px 8px rgba(238, 90, 36, 0.35)',
  },
  label: { fontSize: 16, fontWeight: '700', color: colors.white },
});
