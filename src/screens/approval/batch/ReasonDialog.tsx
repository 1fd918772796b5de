/*
 * Lists the reasons of a kind and reports which one is tapped. It holds no state: `useChoices`
 * supplies the props, decides whether a reason is good enough and closes the dialog. The row is
 * already marked as rejected when this opens, so closing it doesn't undo the rejection.
 */
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, Overlay, ScrollView, StyledButton, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import type { BatchKind } from './batch';

/**
 * `notice` carries the snackbar, so that a request to pick a reason first appears with the dialog.
 */
type Props = Pick<ComponentProps<typeof Overlay>, 'visible' | 'notice'> & {
  /**
   * The labels serve as keys and must differ within a kind.
   */
  reasons: BatchKind['reasons'];
  /**
   * Gets the stored text, not the label: a tap on "Sakit/ijin/alpa" gives "Tidak hadir", while
   * "Roster cuti/off", which has no second text, gives itself.
   */
  onPick: (reason: string) => void;
  /** Without a new reason. */
  onOk: () => void;
  onClose: () => void;
};

/** Asks why a row is rejected. */
export const ReasonDialog = ({ visible, reasons, onPick, onOk, onClose, notice }: Props) => (
  <Overlay
    visible={visible}
    label="Keterangan Reject"
    onClose={onClose}
    onBackdropPress={onClose}
    notice={notice}
    style={styles.card}
  >
    <Text role="heading" style={styles.title}>
      Keterangan Reject
    </Text>
    <ScrollView style={styles.reasons}>
      {reasons.map(([label, stored = label]) => (
        <Pressable
          key={label}
          role="button"
          onPress={() => onPick(stored)}
          style={({ pressed }) => [styles.reason, pressed && styles.pressed]}
        >
          <Text style={styles.label}>{label}</Text>
          <Icon name="chevron-right" size={22} color={greys.mark} />
        </Pressable>
      ))}
    </ScrollView>
    <View style={styles.foot}>
      <StyledButton onPress={onOk} style={styles.ok}>
        <Text style={styles.okLabel}>Ok</Text>
      </StyledButton>
    </View>
  </Overlay>
);

/**
 * `reasons` may shrink but not grow: a short list keeps the card small, and a long one scrolls
 * within the 80% with "Ok" still in view.
 */
const styles = StyleSheet.create({
  card: { width: '86%', maxWidth: 400, maxHeight: '80%', borderRadius: 16, backgroundColor: '#fff' },
  title: { paddingTop: 20, paddingBottom: 8, fontSize: 17, fontWeight: '600', textAlign: 'center', color: greys.title },
  reasons: { flexGrow: 0, flexShrink: 1 },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: greys.line,
  },
  pressed: { backgroundColor: greys.fill },
  label: { flex: 1, fontSize: 15, color: greys.title },
  foot: { padding: 16 },
  ok: { minHeight: 48, borderRadius: 12, backgroundColor: tailwindColors.green700 },
  okLabel: { fontSize: 16, fontWeight: '600', color: '#fff' },
});
