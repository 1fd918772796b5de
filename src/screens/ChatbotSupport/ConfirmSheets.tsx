/*
 * Asks for confirmation before a conversation is left or replaced. Both exported dialogs hand
 * their visibility and closing callback to one shared sheet, which draws title, message and frame,
 * and pass their buttons in as children. The dialogs keep no state and do not close themselves
 * after an answer: the owner decides through its callbacks what happens and when visible turns
 * false.
 */
import type { PropsWithChildren } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Overlay, ScrollView, Text, useSinglePress } from '@/components/kit';
import { palette } from './palette';
import { s } from './styles';

/**
 * Shared by both dialogs and passed on whole through the sheet to Overlay, so a prop added here
 * reaches Overlay too.
 */
type Props = {
  visible: boolean;
  /** "Batal", a tap beside the box, and the system's back button. */
  onClose: () => void;
};

/** Before a conversation is left. */
export const ExitConfirmModal = ({ onKeep, onEnd, ...props }: Props & { onKeep: () => void; onEnd: () => void }) => (
  <ConfirmSheet
    {...props}
    title="Keluar dari chat?"
    message="Pilih untuk mengakhiri percakapan atau melanjutkannya nanti. Mengakhiri akan menghapus seluruh riwayat chat saat ini."
  >
    <View style={styles.column}>
      <Answer label="Lanjutkan nanti" onPress={onKeep} style={styles.main} labelStyle={styles.onMain} />
      <Answer label="Akhiri chat" onPress={onEnd} style={styles.end} labelStyle={{ color: palette.danger }} />
      <Answer label="Batal" onPress={props.onClose} labelStyle={{ color: '#6B7280' }} />
    </View>
  </ConfirmSheet>
);

/** Before a conversation gives way to a new one. */
export const NewChatConfirmModal = ({ onConfirm, ...props }: Props & { onConfirm: () => void }) => (
  <ConfirmSheet
    {...props}
    title="Mulai chat baru?"
    message="Percakapan saat ini akan dihapus dan tidak dapat dikembalikan."
  >
    <View style={styles.row}>
      <Answer
        label="Batal"
        onPress={props.onClose}
        style={[styles.half, styles.cancel]}
        labelStyle={{ color: palette.secondary }}
      />
      <Answer label="Mulai baru" onPress={onConfirm} style={[styles.half, styles.main]} labelStyle={styles.onMain} />
    </View>
  </ConfirmSheet>
);

/**
 * Uses the title twice, as the label of the overlay and as the visible heading, so that what is
 * read out and what is seen cannot drift apart. The answers stand outside the scrolling part and
 * stay in view while a long message is scrolled.
 */
function ConfirmSheet({
  title,
  message,
  children,
  ...props
}: PropsWithChildren<Props & { title: string; message: string }>) {
  // Keeps 24 free on either side up to a width of 480: a window of 390 gives 342, and from 528 on
  // the box stays at 480. The hook redraws it when the window is turned or resized.
  const { width } = useWindowDimensions();
  return (
    <Overlay
      {...props}
      label={title}
      onBackdropPress={props.onClose}
      style={[styles.box, { width: Math.min(width - 2 * 24, 480) }]}
    >
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      <ScrollView style={styles.scroll}>
        <Text style={styles.message}>{message}</Text>
      </ScrollView>
      {children}
    </Overlay>
  );
}

type AnswerProps = {
  label: string;
  onPress: () => void;
  /**
   * Laid over the base look, so an answer without it is plain text with no fill or border.
   */
  style?: StyleProp<ViewStyle>;
  labelStyle: StyleProp<TextStyle>;
};

/**
 * A component and not a plain helper function, because useSinglePress is a hook: each button thus
 * has its own guard around its onPress. The pressed look comes last in the list and wins over the
 * caller's style.
 */
const Answer = ({ label, onPress, style, labelStyle }: AnswerProps) => (
  <Pressable
    role="button"
    onPress={useSinglePress(onPress)}
    style={({ pressed }) => [styles.answer, style, pressed && s.pressed]}
  >
    <Text style={[styles.label, labelStyle]}>{label}</Text>
  </Pressable>
);

/**
 * The box stops at 90 percent of the height. With flexGrow at 0 the message takes no more room
 * than its text needs, so a short one leaves no gap above the answers.
 */
const styles = StyleSheet.create({
  box: { maxHeight: '90%', padding: 24, borderRadius: 16, backgroundColor: palette.white },
  title: { fontSize: 17, fontWeight: 'bold', color: palette.text },
  scroll: { flexGrow: 0, marginTop: 8, marginBottom: 20 },
  message: { fontSize: 14, lineHeight: 22, color: palette.secondary },
  column: { gap: 8 },
  row: { flexDirection: 'row', gap: 10 },
  answer: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 8,
    borderRadius: 22,
  },
  half: { flex: 1 },
  main: { backgroundColor: palette.accent },
  end: { borderWidth: 1, borderColor: palette.danger },
  cancel: { borderWidth: 1, borderColor: '#D1D5DB' },
  label: { fontSize: 15, fontWeight: '600', textAlign: 'center' },
  onMain: { color: palette.white },
});
