import { useEffect, useRef, useState } from 'react';
import { getBaseUrl } from '@/config/site';
import { appStore } from '@/context';
import { offeredSites } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { device } from '@/platform/device';
import { haptics } from '@/platform/haptics';
import { storage } from '@/platform/storage';
import { type ClockReply, checkIn } from '@/services/attendance/clock';
import { submitFitToWork } from '@/services/attendance/fitToWork';
import { buildStatement, type FtwFormState } from './rules';

const CHECK_IN_FAILED = 'Terjadi kesalahan pada check-in.';

/** Sends the statement, then checks the employee in. Leaving the page stops neither. */
export function useSending() {
  /** Stays set after the site's reply: there is nothing more to send. */
  const [isSending, setIsSending] = useState(false);
  const [reply, setReply] = useState<ClockReply>();
  const hasLeft = useRef(false);
  useEffect(
    () => () => {
      hasLeft.current = true;
    },
    [],
  );

  async function send(form: FtwFormState) {
    const app = appStore.getState();
    const { nrp } = app.userData;
    const isSignedIn = () => appStore.getState().userData.nrp === nrp; // or the next user would be told

    function fail(title: string, text?: string) {
      setIsSending(false);
      if (isSignedIn()) alert(title, text);
    }

    function finish({ isAccepted, message }: ClockReply) {
      if (!isSignedIn()) return;
      haptics.play(isAccepted ? 'notificationSuccess' : 'notificationError');
      const text = message || (isAccepted ? 'Absen masuk berhasil.' : CHECK_IN_FAILED);
      if (!hasLeft.current) return setReply({ isAccepted, message: text });
      if (isAccepted)
        void app.getOprData(); // the home page still offers the check-in
      else alert(text);
    }

    setIsSending(true);
    let token: string | null;
    try {
      token = await storage.getItem('userToken'); // before the wait, in which another user may sign in
      await submitFitToWork(buildStatement(form, nrp));
    } catch {
      return fail('Terjadi kesalahan !');
    }
    try {
      if (!token) throw new Error('Signed out');
      const root = getBaseUrl(offeredSites(app), app.siteId ?? -1, app.isPublicNetwork === true);
      finish(await checkIn(token, await device.getUniqueId(), `${root}/ckIn`));
    } catch {
      if (isSignedIn()) haptics.play('notificationError');
      fail('Oops!', CHECK_IN_FAILED);
    }
  }

  return { isSending, reply, send };
}
