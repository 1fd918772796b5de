/*
 * Shows the form for a repair request in an overlay and leaves its data to `useRepairRequest`. The
 * outer component picks the operated unit and the inner one draws the form for it. A location has
 * to be chosen first; only then do the detail, the description and the meter reading appear.
 * Confirm hands over to the hook, which calls back after success so that the dialog hides and the
 * page hears of it. Hiding only changes `visible`: the form stays mounted with all that was typed.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BorderLabel } from '@/components/BorderLabel';
import { Icon } from '@/components/kit/Icon';
import { MeterField } from '@/components/kit/MeterField';
import { TextInput } from '@/components/kit/TextInput';
import { Lockable } from '@/components/Lockable';
import { Overlay } from '@/components/Overlay';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { useKeyboardHeight } from '@/components/useKeyboardHeight';
import { useApp } from '@/context';
import { keyboard } from '@/platform/keyboard';
import { ScrollView } from '@/platform/ScrollView';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { BreakdownLocation } from '../kit/recordPicker/BreakdownLocation';
import { useRepairRequest } from './useRepairRequest';

type Props = {
  reportBreakdownDialogVisible: boolean;
  hideReportBreakdownDialog: () => void;
  /** The request went through, or may have. */
  onSubmit: () => void;
};

/** Asks for the repair of the operated unit. It lives as long as its page: closing it loses nothing. */
export function ReportBreakdownDialog(props: Props) {
  const unit = useApp((app) => app.oprData.unit);
  // The key ties the form to its unit: another unit mounts a fresh one, so a location or reading
  // meant for the first can't be sent for the second. With no unit there is nothing to report and
  // nothing is drawn.
  return unit ? <RepairDialog key={unit} unit={unit} {...props} /> : null;
}

function RepairDialog({
  unit,
  reportBreakdownDialogVisible,
  hideReportBreakdownDialog,
  onSubmit,
}: Props & { unit: string }) {
  // Runs only after a request has succeeded while this form is still mounted. By then the hook has
  // already emptied the fields, so the next opening starts anew.
  const repair = useRepairRequest(unit, () => {
    hideReportBreakdownDialog();
    onSubmit();
  });
  // `isComplete` means that the required entries are there and gives Confirm its colour. `canSend`
  // also wants the reading within reach and decides whether the button can be pressed.
  const { location, entries, enter, reach, isComplete, canSend, isSending } = repair;
  // The detail is optional and missing until it is typed, but the input and `countLines` need a
  // text.
  const { detail = '', remark, hmbd } = entries;
  /** Above the keyboard of a small phone: the field needs the header's room. */
  const isCramped = useWindowDimensions().height - useKeyboardHeight() < 420;
  // Also labels the overlay, so the dialog keeps its name when the header is left out.
  const title = `Repair Request for ${unit}`;

  // Back, Cancel, the backdrop and the overlay's own closing all come here. None of them is locked
  // while sending: a request under way goes on, and its success still reaches the callback above.
  function hide() {
    hideReportBreakdownDialog();
    if (repair.isInDoubt) onSubmit(); // the history beneath is to be checked
  }

  function confirm() {
    keyboard.dismiss();
    repair.sendRequest();
  }

  // With a window of 700 and a keyboard of 300, 400 remain; that is below 420, so the header gives
  // way, while Cancel still offers a way out. Without a location the card takes a fixed height,
  // which leaves the picker room for its list. Each label is passed once its field has text; until
  // then the placeholder names the field.
  return (
    <Overlay
      visible={reportBreakdownDialogVisible}
      label={title}
      onClose={hide}
      onBackdropPress={hide}
      style={[styles.card, !location && styles.tall]}
    >
      {!isCramped && (
        <View style={styles.header}>
          <StyledButton rippleColor={colors.almostTransparentBlack} onPress={hide} style={styles.back}>
            <Icon name="chevron-left" size={28} color={colors.primary} />
            <Text style={styles.backLabel}>Back</Text>
          </StyledButton>
          <Text role="heading" aria-level={2} style={styles.title}>
            {title}
          </Text>
        </View>
      )}
      <Lockable isLocked={isSending} style={[styles.body, isCramped && !location && styles.headless]}>
        <BreakdownLocation val={location} onSet={repair.setLocation} />
        {location && (
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll} contentContainerStyle={styles.fields}>
            <BorderLabel label={detail && 'Detail Lokasi'}>
              <TextInput
                aria-label="Detail Lokasi"
                placeholder="Detail lokasi : ..."
                value={detail}
                onChangeText={(detail) => enter({ detail })}
                multiline
                numberOfLines={countLines(detail, 36)}
              />
            </BorderLabel>
            <BorderLabel label={remark && 'Deskripsi kerusakan'}>
              <TextInput
                aria-label="Deskripsi kerusakan"
                placeholder="Kerusakan : ..."
                value={remark}
                onChangeText={(remark) => enter({ remark })}
                multiline
                numberOfLines={countLines(remark, 30)}
              />
            </BorderLabel>
            <MeterField
              reach={reach}
              aria-label="HM Breakdown"
              label={hmbd && 'HM Breakdown'}
              placeholder="HM Breakdown : ..."
              value={hmbd}
              onChangeText={(hmbd) => enter({ hmbd })}
            />
          </ScrollView>
        )}
      </Lockable>
      <View style={styles.foot}>
        <StyledButton rippleColor={colors.almostTransparentBlack} onPress={hide} style={styles.button}>
          <Text style={styles.label}>Cancel</Text>
        </StyledButton>
        <StyledButton
          loading={isSending}
          disabled={!canSend || isSending}
          onPress={confirm}
          style={[styles.button, isComplete && { backgroundColor: colors.primary }]}
        >
          <Text style={[styles.label, { color: isComplete ? colors.white : greys.hint }]}>Confirm</Text>
        </StyledButton>
      </View>
    </Overlay>
  );
}

/** A box grows with its text: it can't see for itself where a line is full. */
const countLines = (text: string, width: number) =>
  text.split('\n').reduce((lines, line) => lines + 1 + Math.floor(line.length / width), 0);

/**
 * The body and the scroll view may shrink inside the card's `maxHeight`, so long texts scroll and
 * the foot with its buttons stays in view.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    width: '94%',
    maxWidth: 480,
    maxHeight: '94%',
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  tall: { height: '85%' },
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: 2, paddingRight: 16 },
  back: { minHeight: 52, paddingHorizontal: 8 },
  backLabel: { fontSize: 16, color: colors.primary },
  title: { flex: 1, fontSize: 17, fontWeight: '700', textAlign: 'right', color: greys.title },
  body: { flexShrink: 1, flexGrow: 1 },
  headless: { paddingTop: 12 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  fields: { gap: 18, padding: 16 },
  foot: { flexDirection: 'row', gap: 12, padding: 12, borderTopWidth: 1, borderTopColor: greys.line },
  button: { flex: 1, minHeight: 52, borderRadius: 12 },
  label: { fontSize: 17, fontWeight: '600', color: greys.text },
});
