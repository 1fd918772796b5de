/*
 * Asks for confirmation and then checks the user out. The request runs under the `CHECK_OUT` key,
 * which keeps a second one from starting. An accepted check-out is reported on, marked in the
 * store and followed by a fresh load of the operation data; otherwise an alert tells of the
 * failure.
 */
import { appStore } from '@/context';
import { reportClock } from '@/context/reportClock';
import { isUnderway, underway } from '@/context/underway';
import { alert } from '@/platform/alerts';
import { device } from '@/platform/device';
import { submitCheckOut } from '@/services/attendance/clock';
import { syncCheckOutToHris } from '@/services/attendance/hris';
import { readToken } from '@/services/auth/session';

/** The user's check-out that waits for an answer, for `useIsUnderway`. It goes on when the home page is drawn anew. */
export const CHECK_OUT = 'check-out';

async function checkOutAsync() {
  if (isUnderway(CHECK_OUT)) return;
  // The state as it was at the start: its `nrp` tells later whether the same user is still signed
  // in.
  const app = appStore.getState();
  const tell: typeof alert = (...notice) => {
    const isSignedIn = appStore.getState().userData.nrp === app.userData.nrp;
    if (isSignedIn) alert(...notice); // and nobody who has the phone by now
  };
  async function send() {
    const token = await readToken();
    const deviceid = await device.getUniqueId();
    app.setLoading(true);
    // `finally` ends the loading state on an answer and on an error alike.
    const { isAccepted, message } = await submitCheckOut({ token, deviceid }).finally(() => app.setLoading(false));
    if (isAccepted) {
      reportClock(syncCheckOutToHris, app);
      app.setCheckedIn(app, false);
      void app.getOprData();
    } else tell(message || 'Checkout Failed');
  }
  try {
    // A failed token read, device id or request lands in the catch; a refusal by the server is
    // told in `send`.
    await underway(send, CHECK_OUT);
  } catch {
    tell('Checkout Failed', 'An error occurred');
  }
}

export const showConfirmCheckOutDialog = () =>
  alert('Check Out Confirmation', "You want to check out for today's activity?", [
    { text: 'Confirm', onPress: () => void checkOutAsync() },
    { text: 'Cancel', style: 'cancel' },
  ]);
