/*
 * Keeps the answers, sends them as a statement and, after the employee has confirmed the success
 * message, checks in. Both requests go through the same `send`, so `isSending` covers either one.
 * The check-in hangs on `onOk` and thus can't precede an accepted statement.
 */
import { useState } from 'react';
import { useSending } from '@/components/kit';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { reportClock } from '@/context/reportClock';
import { alert } from '@/platform/alerts';
import { device } from '@/platform/device';
import { syncCheckInToHris } from '@/services/attendance/hris';
import { readToken } from '@/services/auth/session';
import { submitCheckIn, submitOlderFitToWork } from '@/services/older/fitToWork';
import type { ServerOption } from '@/utils/serverOption';
import { type FtwChoices, outcomeOf } from './outcome';

type Choices = FtwChoices<ServerOption>;

/** The employee's answers, their way to the site, and the check-in that follows. */
export function useStatement() {
  const navigation = useStack();
  const { isSending, send } = useSending({ servesAgain: true, setsLoading: true });
  const [choices, setChoices] = useState<Choices>({});
  const [textObat, setTextObat] = useState('');

  const choose = (choice: Choices) => setChoices((last) => ({ ...last, ...choice }));
  // Drops the four main choices, so `outcomeOf` gives undefined and the statement just sent can't
  // be signed again as it stands.
  const resetState = () => setChoices(({ jenisObat }) => ({ jenisObat }));

  async function handleKirim() {
    if (!outcomeOf(choices)) return alert('Oops!', 'Lengkapi isian.');
    const { nrp } = appStore.getState().userData;
    async function submit() {
      const message = await submitOlderFitToWork({
        nrp,
        lokasi_id: choices.lokasi?.code,
        kondisi: choices.sehat?.code,
        obat: choices.obat?.code,
        jam_istirahat: choices.jam?.code,
        jenis_obat: choices.jenisObat?.code,
        jenis_obat_input_text: textObat,
      });
      // Reached only if the request succeeded. After a failure the answers are still there for
      // another try.
      resetState();
      return message;
    }
    await send(submit, {
      success: (message) => ['Sukses', message],
      failure: () => ['Terjadi kesalahan !'],
      onOk: checkIn,
    });
  }

  // A refusal arrives as a reply, not as an error. It is returned before anything is marked as
  // checked in, so the app's state then stays as it was.
  async function checkIn() {
    const app = appStore.getState();
    async function submit() {
      const reply = await submitCheckIn({ token: await readToken(), deviceid: await device.getUniqueId() });
      if (!reply.isAccepted) return reply;
      reportClock(syncCheckInToHris, app);
      app.setCheckedIn(app, true);
      void app.getOprData();
      return reply;
    }
    // An accepted check-in gives no message and leaves the page. A refusal becomes the arguments
    // of an alert, and the page stays open.
    await send(submit, {
      success: ({ isAccepted, message }) => (isAccepted ? undefined : [message || 'Oops!']),
      failure: () => ['Oops!'],
      onSuccess: (refusal) => (refusal ? alert(...refusal) : navigation.goBack()),
    });
  }

  return { choices, choose, textObat, setTextObat, isSending, handleKirim };
}
