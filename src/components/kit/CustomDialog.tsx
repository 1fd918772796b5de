import { Pressable, StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { ScrollView } from '@/platform/ScrollView';

type Props = {
  visible: boolean;
  /** Anything but "success" is an error. */
  type?: string;
  message: string;
  /** "OK", the system's back button, and Escape. */
  onClose: () => void;
};

const success = { glyph: '✓', title: 'Success', color: '#16a34a' } as const;
const failure = { glyph: '✕', title: 'Error', color: '#dc2626' } as const;

/** Tells how sending a form has ended. */
export function CustomDialog({ visible, type, message, onClose }: Props) {
  const { glyph, title, color } = type === 'success' ? success : failure;
  return (
    <Overlay
      visible={visible}
      role="alertdialog"
      label={title}
      onClose={onClose}
      dim="rgba(0,0,0,0.35)"
      style={styles.card}
    >
      <View style={[styles.circle, { backgroundColor: `${color}20` }]}>
        <Text aria-hidden maxFontSizeMultiplier={1.2} style={[styles.glyph, { color }]}>
          {glyph}
        </Text>
      </View>
      <Text style={[styles.title, { color }]}>{title}</Text>
      <ScrollView style={styles.scroll}>
        <Text style={styles.message}>{message}</Text>
      </ScrollView>
      <Pressable
        role="button"
        onPress={onClose}
        style={({ pressed }) => [styles.button, { backgroundColor: color }, pressed && styles.pressed]}
      >
        <Text style={styles.label}>OK</Text>
      </Pressable>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '80%',
    maxHeight: '90%',
    alignItems: 'center',
    padding: 20,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  circle: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  glyph: { fontSize: 32 },
  title: { marginTop: 12, fontSize: 18, fontWeight: '600' },
  scroll: { flexGrow: 0, marginTop: 8, marginBottom: 20 },
  message: { fontSize: 15, textAlign: 'center', color: '#374151' },
  button: {
    minWidth: 120,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 8,
  },
  pressed: { opacity: 0.8 },
  label: { fontSize: 15, fontWeight: '600', color: '#fff' },
});
