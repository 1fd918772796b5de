/*
 * Draws the dialog for a revision request, while its entries and actions come from useRevision.
 * The buttons for date and times show the current values and open pickers through the hook, and
 * the reason and remark write straight to its state. One busy flag covers the loading of times and
 * the sending, and it blocks the pickers and the send button together. The parent decides on
 * visibility and gets onHide when the dialog is to close.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Icon, InputOption, Overlay, StyledButton, Text } from '@/components/kit';
import { TextField } from '@/components/TextField';
import { useApp } from '@/context';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';
import { useRevision } from './useRevision';

type Props = { isVisible?: boolean; onHide: () => void };

/** Asks for the correction of a day. It lives as long as its page: closing it loses nothing. */
export function AttendanceRevision({ isVisible = false, onHide }: Props) {
  const nrp = useApp((app) => app.userData.nrp);
  const nama = useApp((app) => app.userData.nama);
  // The callback that closes the dialog by hand is also the one the hook gets for a request that
  // went through, so the parent has a single place where visibility is cleared. The hook runs
  // while the dialog is hidden too, which is what keeps the entries.
  const revision = useRevision(onHide);
  const { isBusy } = revision;
  // InputOption reports a position, which is looked up in the same list that it was given; without
  // a list the reason becomes undefined, and handleKirim refuses to send. The scroll view lets
  // handled taps through, so a button reacts to the first tap while the keyboard is open.
  return (
    <Overlay
      visible={isVisible}
      label="Pengajuan Revisi Kehadiran"
      onClose={onHide}
      onBackdropPress={onHide}
      dim={colors.semiTransparentBlack}
      style={styles.card}
    >
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          Pengajuan Revisi Kehadiran
        </Text>
        <Pressable
          role="button"
          aria-label="Tutup"
          onPress={onHide}
          style={({ pressed }) => [styles.close, pressed && styles.pressed]}
        >
          <Icon name="close" size={24} color={tailwindColors.grey700} />
        </Pressable>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll} contentContainerStyle={styles.fields}>
        <Text style={styles.employee}>
          {nrp} - {nama}
        </Text>
        <Choice label="Tanggal Kehadiran:" value={revision.tanggal} isBusy={isBusy} onPress={revision.onChangeDate} />
        <View style={styles.times}>
          <Choice label="Waktu Masuk:" value={revision.timeIn} isBusy={isBusy} onPress={revision.onChangeTimeIn} />
          <Choice label="Waktu Keluar :" value={revision.timeOut} isBusy={isBusy} onPress={revision.onChangeTimeOut} />
        </View>
        <InputOption
          label="Reason"
          value={revision.reason?.name}
          optionData={revision.reasons}
          useIndexReturn
          onOptionChoose={(position) => revision.setReason(revision.reasons?.[position])}
          isLoading={revision.isLoadingReasons}
          hasHelper={false}
        />
        <TextField label="Remark" value={revision.remark} onChangeText={revision.setRemark} />
        <StyledButton loading={isBusy} disabled={isBusy} onPress={revision.handleKirim} style={styles.send}>
          <Text style={styles.sendLabel}>Kirim</Text>
        </StyledButton>
      </ScrollView>
    </Overlay>
  );
}

/**
 * The value is a finished text, since the button edits nothing itself: onPress opens a picker and
 * the new value comes back through the props. It is disabled while busy, so a time can't be picked
 * here that a load under way would then replace.
 */
type ChoiceProps = { label: string; value: string; isBusy: boolean; onPress: () => void };

/** A label over a button that shows what is chosen. */
const Choice = ({ label, value, isBusy, onPress }: ChoiceProps) => (
  <View style={styles.choice}>
    <Text style={styles.label}>{label}</Text>
    <StyledButton
      aria-label={`${label} ${value}`}
      loading={isBusy}
      disabled={isBusy}
      rippleColor={colors.almostTransparentBlack}
      onPress={onPress}
      style={styles.box}
    >
      <Text style={styles.value}>{value}</Text>
    </StyledButton>
  </View>
);

/**
 * The card takes 92% of the width up to 420, a limit reached on screens from about 457 wide. Its
 * height is capped as well, and flexGrow 0 on the scroll view lets a short form stay short instead
 * of stretching.
 */
const styles = StyleSheet.create({
  card: { width: '92%', maxWidth: 420, maxHeight: '92%', borderRadius: 12, backgroundColor: colors.white },
  header: { flexDirection: 'row', alignItems: 'center', paddingTop: 8, paddingLeft: 20, paddingRight: 8 },
  title: { flex: 1, fontSize: 16, fontWeight: '600', color: tailwindColors.grey900 },
  close: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  pressed: { opacity: 0.6 },
  scroll: { flexGrow: 0 },
  fields: { gap: 14, paddingTop: 4, paddingHorizontal: 20, paddingBottom: 20 },
  employee: {
    padding: 12,
    borderRadius: 8,
    fontSize: 14,
    color: tailwindColors.grey700,
    backgroundColor: tailwindColors.grey100,
  },
  times: { flexDirection: 'row', gap: 12 },
  choice: { flexShrink: 1, gap: 8, width: '100%' }, // in a row they share it
  label: { fontSize: 14, fontWeight: '600', color: '#333' },
  box: { minHeight: 46, borderWidth: 1, borderColor: colors.grey, borderRadius: 8 },
  value: { fontSize: 16, fontWeight: '500', color: tailwindColors.grey900 },
  send: { minHeight: 48, borderRadius: 8, backgroundColor: colors.azureBlue },
  sendLabel: { fontSize: 15, fontWeight: '600', color: colors.white },
});
