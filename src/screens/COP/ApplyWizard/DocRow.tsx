/*
 * Draws one document as a checkbox row whose icon, hint and colours all follow a single flag. A
 * press is only reported through onToggle; the flag belongs to the caller and comes back as
 * uploaded, so the row changes once the caller has changed it.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components/kit';
import { cardShadow } from '@/theme/cardShadow';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { look } from '../look';

/**
 * The required flag does no more than draw the star. Whether a document holds the wizard up is
 * decided in missingIn, so a change to one needs the same change in the other. While uploaded is
 * true the hint gives way to 'Terunggah ✓', whether it is the default or the caller's own.
 */
type Props = { label: string; required?: boolean; hint?: string; uploaded: boolean; onToggle: () => void };

/** A document that is attached, or taken off again, by a press. */
export const DocRow = ({ label, required, hint = 'Ketuk untuk unggah', uploaded, onToggle }: Props) => (
  <Pressable
    role="checkbox"
    aria-checked={uploaded}
    onPress={onToggle}
    style={({ pressed }) => [styles.row, uploaded && styles.uploadedRow, pressed && styles.pressed]}
  >
    <View style={[styles.badge, uploaded && styles.uploadedBadge]}>
      <Icon name={uploaded ? 'check' : 'tray-arrow-up'} size={24} color={uploaded ? colors.white : look.blue} />
    </View>
    <View style={styles.texts}>
      <Text style={styles.label}>
        {label}
        {required && <Text style={styles.star}> *</Text>}
      </Text>
      <Text style={[styles.hint, uploaded && styles.uploaded]}>{uploaded ? 'Terunggah ✓' : hint}</Text>
    </View>
  </Pressable>
);

/**
 * The uploaded variants follow the base styles in their arrays and override colours and font
 * weight only, so padding and border width stay the same when the row is toggled.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: cardShadow,
  },
  uploadedRow: { borderColor: '#A7F3D0', backgroundColor: '#ECFDF5' },
  pressed: { opacity: 0.7 },
  badge: {
    width: 48,
    height: 48,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: look.tint,
  },
  uploadedBadge: { backgroundColor: look.good },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 15, fontWeight: '600', color: greys.title },
  star: { color: '#DC2626' },
  hint: { fontSize: 13, color: greys.muted },
  uploaded: { fontWeight: '500', color: '#047857' },
});
