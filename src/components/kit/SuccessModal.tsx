/*
 * Shows the outcome of a sending in a sheet: an icon in a circle, the message and one button. It
 * keeps no state; the caller sets `visible` and takes it back in `onClose`. The sheet then slides
 * out by itself.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { greys } from '@/theme/greys';
import { Text } from '../Text';
import { useSinglePress } from '../useSinglePress';
import { Icon } from './Icon';
import { Sheet } from './Sheet';

type Props = {
  visible: boolean;
  /**
   * Names the sheet for screen readers too. If it is "", they get "Terkirim" instead, while the
   * place of the text stays empty.
   */
  message: string;
  /**
   * Reached by the button, by a tap beside the sheet and by the system's back button, so it can't
   * tell a confirmation from a dismissal.
   */
  onClose: () => void;
  buttonText?: string;
  /** The server has answered, but has not done what was asked. */
  isWarning?: boolean;
};

/** Tells that a form has been sent. */
export const SuccessModal = ({ visible, message, onClose, buttonText = 'OK', isWarning = false }: Props) => (
  <Sheet visible={visible} onClose={onClose} label={message || 'Terkirim'}>
    <View style={styles.notice}>
      <View style={[styles.circle, isWarning && styles.warning]}>
        <Icon name={isWarning ? 'alert-circle' : 'check-circle'} size={32} color={isWarning ? '#F59E0B' : '#10B981'} />
      </View>
      <Text style={styles.message}>{message}</Text>
    </View>
    <View style={styles.footer}>
      <Pressable
        role="button"
        onPress={useSinglePress(onClose)}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={styles.label}>{buttonText}</Text>
      </Pressable>
    </View>
  </Sheet>
);

/**
 * `warning` replaces only the circle's background, so it has to follow `circle` in the style list.
 */
const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 16, paddingTop: 15, paddingHorizontal: 24, paddingBottom: 24 },
  circle: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#D1FAE5',
  },
  warning: { backgroundColor: '#FEF3C7' },
  message: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: greys.muted },
  footer: { paddingHorizontal: 24, paddingBottom: 24 },
  button: {
    paddingVertical: 14,
    borderRadius: 12,
    backgroundColor: '#FF9800',
    boxShadow: '0 4px 8px rgba(255, 152, 0, 0.3)',
  },
  pressed: { opacity: 0.8 },
  label: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: '#FFFFFF' },
});
