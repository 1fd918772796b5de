/*
 * Carries a completed form to the site in two steps, the statement first and the check-in after
 * it, and keeps the reply for the page. The steps run as one task under the shared sending hook,
 * which also supplies the lock and progress flags. A flag set between the steps lets the failure
 * message tell which of them went wrong.
 */
import { useState } from 'react';
import { useSending } from '@/components/kit';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { siteApiOf } from '@/context/useSites';
import { device } from '@/platform/device';
import { haptics } from '@/platform/haptics';
import { type ClockReply, checkIn } from '@/services/attendance/clock';
import { submitFitToWork } from '@/services/attendance/fitToWork';
import { findToken } from '@/services/auth/session';
import { buildStatement, type FtwFormState } from './rules';

const CHECK_IN_FAILED = 'Terjadi kesalahan pada check-in.';

/** Sends the statement, then checks the employee in. Leaving the page stops neither. */
export function useCheckIn() {
  const navigation = useStack();
  const { isLocked, isUnderway, send } = useSending({ subject: 'check-in' });
  const [reply, setReply] = useState<ClockReply>();

  async function sendStatement(form: FtwFormState) {
    // Belongs to this one call, so an earlier attempt can not colour the message of a later one.
    let isStatementSent = false;

    async function submit(): Promise<ClockReply> {
      // A snapshot: the employee number, the site's address and the check-in mark below all come
      // from the state at the start, even if the store changes during the waits.
      const app = appStore.getState();
      const { nrp } = app.userData;
      const token = await findToken(); // before the wait, in which another user may sign in
      await submitFitToWork(buildStatement(form, nrp));
      isStatementSent = true;
      // Thrown only now, so the statement goes out even without a token and the failure is
      // reported as one of the check-in.
      if (!token) throw new Error('Signed out');
      const { isAccepted, message } = await checkIn(token, await device.getUniqueId(), `${siteApiOf(app)}/ckIn`);
      if (isAccepted) app.setCheckedIn(app, true);
      return { isAccepted, message: message || (isAccepted ? 'Absen masuk berhasil.' : CHECK_IN_FAILED) };
    }

    await send(submit, {
      success({ isAccepted, message }) {
        haptics.play(isAccepted ? 'notificationSuccess' : 'notificationError');
        if (isAccepted && !navigation.isFocused()) void appStore.getState().getOprData(); // closing the page does it too
        return isAccepted ? undefined : [message]; // the home page shows a check-in
      },
      // A rejected statement leaves the flag false and gives the general message; an error after
      // it gives the check-in message with a vibration.
      failure() {
        if (!isStatementSent) return ['Terjadi kesalahan !'];
        haptics.play('notificationError');
        return ['Oops!', CHECK_IN_FAILED];
      },
      onSuccess: (_, reply) => setReply(reply),
    });
  }

  return { isLocked, isUnderway, reply, sendStatement };
}
