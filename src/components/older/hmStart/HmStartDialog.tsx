/*
 * Lets an operator choose an activity and enter a meter reading, then sends both to start a unit.
 * `StartForm` hands its choice to `start`, which checks it, closes the dialog and sends it;
 * `useSending` reports the outcome. Two exported dialogs share all of this and differ only in a
 * chevron for closing. Visibility belongs to the host, and the component must stay mounted while
 * hidden, since the sending goes on after it closes.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Divider } from '@/components/kit/Divider';
import { Icon } from '@/components/kit/Icon';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { type Notice, useSending } from '@/components/useSending';
import { appStore } from '@/context';
import { alert } from '@/platform/alerts';
import { keyboard } from '@/platform/keyboard';
import { HmStartRefusal, submitHmStart } from '@/services/older/meter';
import { fetchSiteActivities } from '@/services/operation/activities';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { toReading } from '@/utils/sanitizeHm';
import type { ServerOption } from '@/utils/serverOption';
import { StartForm } from './StartForm';
import { complaintAbout } from './startReading';

/**
 * Shared by both exported dialogs; `hasChevron` is kept out, as each of them sets it itself.
 */
type Props = {
  isVisible?: boolean;
  /** The dialog closes itself: the host clears `isVisible`. */
  onHide: () => void;
};

/**
 * A refusal brings its own message, which is shown alone. Any other failure gets the same general
 * pair of texts, whatever its cause.
 */
const noticeOf = (failure: unknown): Notice =>
  failure instanceof HmStartRefusal ? [failure.message] : ['Data gagal dikirim !', 'Terjadi kesalahan !! '];

/** Starts a unit with an activity and a reading. It closes before it sends, and its host's page tells how that went. */
const StartDialog = ({ isVisible = false, onHide, hasChevron }: Props & { hasChevron: boolean }) => {
  // The card takes two thirds of the window: 600 of a height of 900.
  const { height } = useWindowDimensions();
  // A function of its own for each opening: `fetchSiteActivities` itself would stay the same, and never load again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening shows a fresh list
  const { data: activities, isLoading } = useLoad(() => fetchSiteActivities(), [isVisible]);
  // `isSending` goes down to the form, which thus learns of a sending still under way if the
  // dialog is opened again.
  const { isSending, send } = useSending({ servesAgain: true });

  // The order matters: a complaint ends it with the dialog still open, so the entry can be
  // corrected. Only an accepted reading closes the dialog and puts the keyboard away before the
  // request starts.
  function start({ code: activity }: ServerOption, hm: string) {
    // Read at the press rather than at render, so the check uses the last reading and the unit
    // that the store holds at that moment.
    const { userData, status, getStatus } = appStore.getState();
    const complaint = complaintAbout(hm, status.lastHm, activity);
    if (complaint) return alert(complaint);
    onHide();
    keyboard.dismiss();
    void send(
      async () => {
        // The status is asked for only once the submission has succeeded; a failure skips it and
        // goes to `noticeOf`. `getStatus` is not awaited, so a rejection there cannot turn a saved
        // start into a failure notice.
        await submitHmStart({ nrp: userData.nrp, unit: status.unit, hm, activity });
        void getStatus();
      },
      { success: () => [`HM Start"${toReading(hm)}"Data berhasil Disimpan !`], failure: noticeOf },
    );
  }

  // The close call, the backdrop and the chevron all end in `onHide`, which sends nothing.
  return (
    <Overlay
      visible={isVisible}
      label="START OPERASI"
      onClose={onHide}
      onBackdropPress={onHide}
      dim="rgba(255, 255, 255, 0.85)"
      style={[styles.card, { height: (height * 2) / 3 }]}
    >
      <View style={styles.head}>
        <Text role="heading" aria-level={2} style={styles.title}>
          START OPERASI
        </Text>
        {hasChevron && (
          <Pressable role="button" aria-label="Tutup" onPress={onHide} style={styles.chevron}>
            <Icon name="chevron-down" size={30} color={greys.text} />
          </Pressable>
        )}
      </View>
      <Divider />
      <StartForm activities={activities} isLoading={isLoading} isSending={isSending} onSend={start} />
    </Overlay>
  );
};

/**
 * Without the chevron, the overlay's own ways of closing remain.
 */
export const HmStartDialog = (props: Props) => <StartDialog {...props} hasChevron={false} />;
export const ChangeActivityDialog = (props: Props) => <StartDialog {...props} hasChevron />;

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    overflow: 'hidden',
    width: '90%',
    maxWidth: 480,
    marginVertical: 24,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: '0 4px 20px rgba(0, 0, 0, 0.2)',
  },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingLeft: 20, paddingRight: 6 },
  title: { flex: 1, fontSize: 18, fontWeight: '700', color: greys.title },
  chevron: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
