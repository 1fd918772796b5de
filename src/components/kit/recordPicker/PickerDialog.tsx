import { Fragment, type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Overlay } from '@/components/Overlay';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

type Props = PropsWithChildren<{
  visible: boolean;
  title: string;
  /** Something has been chosen. */
  canConfirm: boolean;
  /** "Confirm", the back button, and a tap outside. The choice stays with the host. */
  onClose: () => void;
  /** Brings "Cancel", for a host that takes the choice back. */
  onCancel?: () => void;
}>;

/** Holds a record picker, which begins anew each time: also when the dialog opens before it has faded away. */
export function PickerDialog({ visible, title, canConfirm, onClose, onCancel, children }: Props) {
  const [opening, setOpening] = useState({ visible, count: 0 });
  if (opening.visible !== visible) setOpening({ visible, count: opening.count + Number(visible) });
  return (
    <Overlay visible={visible} label={title} onClose={onClose} onBackdropPress={onClose} style={styles.card}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      <Fragment key={opening.count}>{children}</Fragment>
      <StyledButton
        disabled={!canConfirm}
        onPress={onClose}
        style={[styles.confirm, canConfirm && { backgroundColor: colors.primary }]}
      >
        <Text style={[styles.label, canConfirm && { color: colors.white }]}>Confirm</Text>
      </StyledButton>
      {onCancel && (
        <StyledButton rippleColor={colors.almostTransparentBlack} onPress={onCancel} style={styles.cancel}>
          <Text style={[styles.label, { color: greys.text }]}>Cancel</Text>
        </StyledButton>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    flexShrink: 1,
    width: '92%',
    maxWidth: 480,
    height: 580, // or what the keyboard leaves
    marginVertical: 16,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  title: { paddingVertical: 16, paddingHorizontal: 16, fontSize: 18, fontWeight: '700', color: greys.title },
  confirm: { minHeight: 48, margin: 12, borderRadius: 12 },
  cancel: { minHeight: 48, marginTop: -4, marginHorizontal: 12, marginBottom: 12, borderRadius: 12 },
  label: { fontSize: 16, fontWeight: '600', color: greys.hint },
});
