/*
 * Frames the dialogs of this folder: a heading, the caller's fields, then CONFIRM and CANCEL. It
 * keeps no state, and both buttons merely call the owner's handlers, so a dialog stays open until
 * `visible` turns false. The title also serves as the overlay's label.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Overlay } from '@/components/Overlay';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

type Props = PropsWithChildren<{
  visible: boolean;
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  onConfirm: () => void;
  /**
   * Runs for the CANCEL button and also as the overlay's `onClose`, so the owner cannot tell the
   * two apart.
   */
  onCancel: () => void;
  /**
   * Comes after the card's own style and therefore wins over it, as `titleStyle` does for the
   * heading. The callers use this for their different margins.
   */
  style?: StyleProp<ViewStyle>;
}>;

/** Asks for a few values over the undimmed page. Whether it closes is up to its owner. */
export const OperationDialog = ({ visible, title, titleStyle, onConfirm, onCancel, style, children }: Props) => (
  <Overlay visible={visible} label={title} onClose={onCancel} dim="transparent" style={[styles.card, style]}>
    <Text role="heading" aria-level={2} style={[styles.title, titleStyle]}>
      {title}
    </Text>
    {children}
    <View style={styles.actions}>
      <StyledButton rippleColor={colors.almostTransparentBlack} onPress={onConfirm} style={styles.action}>
        <Text style={styles.label}>CONFIRM</Text>
      </StyledButton>
      <StyledButton rippleColor={colors.almostTransparentBlack} onPress={onCancel} style={styles.action}>
        <Text style={styles.label}>CANCEL</Text>
      </StyledButton>
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    padding: 12,
    borderRadius: 5,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.3)',
  },
  title: { fontWeight: '600' },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  action: { minHeight: 44 },
  label: { fontSize: 15, fontWeight: '600', color: greys.title },
});
