/*
 * Draws a label with its value below, as plain text or, given `onPress`, as a button.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';

type Props = {
  label: string;
  /** "-" stands for nothing. */
  value?: string | null;
  /**
   * Without it the row is a plain View, so screen readers don't announce a button that does
   * nothing.
   */
  onPress?: () => void;
  /** In letters of one width. */
  mono?: boolean;
};

export function InfoRow({ label, value, onPress, mono = false }: Props) {
  // Both forms of the row share these texts. Null, undefined and '' all read "-".
  const texts = (
    <>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={2} style={[styles.value, mono && styles.mono]}>
        {value || '-'}
      </Text>
    </>
  );
  if (!onPress) return <View style={styles.row}>{texts}</View>;
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      {texts}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 2, paddingVertical: 10 },
  pressed: { opacity: 0.75 },
  label: { fontSize: 12, color: greys.muted },
  value: { fontSize: 15, lineHeight: 22, fontWeight: '600', color: greys.title },
  mono: { fontFamily: 'monospace' },
});
