import { create } from 'zustand';
import { appStore } from '@/context';
import { reportClock } from '@/context/reportClock';
import { underway } from '@/context/underway';
import { alert } from '@/platform/alerts';
import { device } from '@/platform/device';
import { submitCheckOut } from '@/services/attendance/clock';
import { syncCheckOutToHris } from '@/services/attendance/hris';
import { readToken } from '@/services/auth/session';

/** Outside the page, which a pull builds anew: nobody may send a second check-out beside a running one. */
export const useIsCheckingOut = create(() => false);

async function checkOutAsync() {
  if (useIsCheckingOut.getState()) return;
  useIsCheckingOut.setState(true, true);
  const app = appStore.getState();
  const tell: typeof alert = (...notice) => {
    const isSignedIn = appStore.getState().userData.nrp === app.userData.nrp;
    if (isSignedIn) alert(...notice); // and nobody who has the phone by now
  };
  try {
    const token = await readToken();
    const deviceid = await device.getUniqueId();
    app.setLoading(true);
    const request = () => submitCheckOut({ token, deviceid }).finally(() => app.setLoading(false));
    const { isAccepted, message } = await underway(request);
    if (isAccepted) {
      reportClock(syncCheckOutToHris, app);
      app.setCheckedIn(app.userData.nrp, false);
      void app.getOprData();
    } else tell(message || 'Checkout Failed');
  } catch {
    tell('Checkout Failed', 'An error occurred');
  }
  useIsCheckingOut.setState(false, true);
}

export const showConfirmCheckOutDialog = () =>
  alert('Check Out Confirmation', "You want to check out for today's activity?", [
    { text: 'Confirm', onPress: () => void checkOutAsync() },
    { text: 'Cancel', style: 'cancel' },
  ]);
