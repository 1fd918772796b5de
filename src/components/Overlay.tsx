import type { PropsWithChildren, ReactNode } from 'react';
import { type ColorValue, Modal, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { modalLayer } from '@/platform/modalLayer';
import { Shield, useShield } from './Shield';
import { useKeyboardHeight } from './useKeyboardHeight';
import { useLastOpen } from './useLastOpen';

type Props = PropsWithChildren<{
  visible: boolean;
  /** What a screen reader calls the card. */
  label: string;
  role?: 'dialog' | 'alertdialog';
  /** The system's back button, and Escape. */
  onClose?: () => void;
  onBackdropPress?: () => void;
  dim?: ColorValue;
  /** Comes from below, as what fills the screen does. */
  slides?: boolean;
  /** Above card and page alike, as a snackbar: the page's own would lie under them. */
  notice?: ReactNode;
  /** The card's own style. */
  style?: StyleProp<ViewStyle>;
}>;

/** A card in the middle of the screen, above everything, over a dimmed page. */
export const Overlay = (props: Props) => {
  const { visible } = props;
  const {
    label,
    role = 'dialog',
    onClose,
    onBackdropPress,
    dim = 'rgba(0, 0, 0, 0.5)',
    slides,
    notice,
    style,
    children,
  } = useLastOpen(props);
  useShield(visible);
  return (
    <Modal
      ref={modalLayer}
      visible={visible}
      transparent
      animationType={slides ? 'slide' : 'fade'}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={visible ? onClose : undefined}
    >
      <Screen>
        <View role={role} aria-modal aria-label={label} style={[styles.card, style]}>
          {children}
        </View>
        {/* Last, so that the keyboard's focus goes to the card. */}
        <Pressable
          aria-hidden
          tabIndex={-1}
          onPress={onBackdropPress}
          style={[styles.backdrop, { backgroundColor: dim }]}
        />
        {notice}
      </Screen>
    </Modal>
  );
};

/** A component of its own, so that a hidden card listens to nothing. */
const Screen = ({ children }: PropsWithChildren) => (
  <View style={[styles.screen, { paddingBottom: useKeyboardHeight() }]}>
    {children}
    <Shield />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: StyleSheet.absoluteFill,
  card: { zIndex: 1 },
});
