/*
 * Asks for confirmation with two buttons: one dismisses the overlay, the other runs the `close`
 * call handed in by the parent. That call goes through `send`, and `isLocked` from the same hook
 * disables both buttons and withholds the overlay's own `onClose`, so the dialog can't be
 * dismissed while locked. The `onOk` callback hides the dialog and then goes back one page on the
 * stack.
 */
import { StyleSheet, View } from 'react-native';
import { Button, Overlay, ScrollView, Text, useSending } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { reasonText } from '@/utils/failure';

/**
 * `close` is optional because `useTicketChat` leaves it out while the ticket's id or the user's
 * `nrp` is not known.
 */
type Props = { visible: boolean; close?: () => Promise<unknown>; onClose: () => void };

/** Asks once more before a ticket is closed for good, which leads back to the tickets. */
export function CloseTicketDialog({ visible, close, onClose }: Props) {
  const { goBack } = useStack();
  const { isSending, isLocked, send } = useSending();

  // Without `close` the `&&` stops before `send`, so a press does nothing and the dialog stays
  // open to be cancelled.
  const handleCloseTicket = () =>
    close &&
    send(close, {
      success: () => undefined,
      failure: (cause) => ['Gagal menutup tiket', reasonText(cause, 'Terjadi kesalahan saat menutup tiket.')],
      // `visible` is state of the parent page, so it is reset first, before `goBack` leaves that
      // page.
      onOk() {
        onClose();
        goBack();
      },
    });

  return (
    <Overlay visible={visible} label="Tutup Tiket?" onClose={isLocked ? undefined : onClose} style={styles.card}>
      <Text role="heading" style={styles.title}>
        Tutup Tiket?
      </Text>
      <ScrollView style={styles.scroll}>
        <Text style={styles.text}>
          Anda akan <Text style={styles.bold}>menutup</Text> laporan ini dan menandainya sebagai{' '}
          <Text style={styles.bold}>selesai</Text>, laporan ini tidak akan dilanjutkan dan akan dipindahkan ke bagian{' '}
          <Text style={styles.bold}>tiket selesai</Text>.
        </Text>
      </ScrollView>
      <View style={styles.answers}>
        <Button
          label="Batal"
          backgroundColor={greys.line}
          foregroundColor={greys.title}
          disabled={isLocked}
          onPress={onClose}
          containerStyle={styles.answer}
        />
        <Button
          label="Lanjutkan"
          backgroundColor={tailwindColors.green700}
          loading={isSending}
          disabled={isLocked}
          onPress={handleCloseTicket}
          containerStyle={styles.answer}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '86%',
    maxWidth: 400,
    maxHeight: '90%',
    gap: 12,
    padding: 20,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  title: { fontSize: 18, fontWeight: '700', color: greys.title },
  scroll: { flexGrow: 0 },
  text: { fontSize: 15, lineHeight: 22, color: greys.text },
  bold: { fontWeight: '700', color: greys.title },
  answers: { flexDirection: 'row', gap: 12, marginTop: 8 },
  answer: { flex: 1 },
});
