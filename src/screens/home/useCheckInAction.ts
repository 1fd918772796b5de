/*
 * Decides at the press of the card between changing the activity, checking out and starting the
 * check-in, and carries out the check-out itself. The check-out asks first, submits, reports the
 * time to a second service and then refreshes the shared record.
 */
import { useState } from 'react';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { resolveOrganizationIdFromContext } from '@/context/organization';
import { alert } from '@/platform/alerts';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { submitCheckOut } from '@/services/clock';
import { syncCheckOutToHris } from '@/services/hris';

/** What the button of the check-in card does: whatever comes next in the employee's day. */
export function useCheckInAction() {
  const navigation = useStack();
  const [isCheckingOut, setIsCheckingOut] = useState(false);

  async function checkOutAsync() {
    const app = appStore.getState();
    setIsCheckingOut(true);
    try {
      const token = (await storage.getItem('userToken')) ?? '';
      const deviceid = await device.getUniqueId();
      app.setLoading(true);
      // `finally` lowers the shared loading flag before the answer is looked at, on failure as
      // well.
      const { isAccepted, message } = await submitCheckOut({ token, deviceid }).finally(() => app.setLoading(false));
      if (isAccepted) {
        // Not awaited, so the refresh of the card doesn't wait for this report.
        reportCheckOut();
        await app.getOprData(); // until then the card still offers the check-out
      } else alert(message);
    } catch {
      alert('Checkout Failed', 'An error occurred');
    }
    setIsCheckingOut(false);
  }

  const showConfirmCheckOutDialog = () =>
    alert('Check Out Confirmation', "You want to check out for today's activity?", [
      { text: 'Confirm', onPress: () => void checkOutAsync() },
      { text: 'Cancel' },
    ]);

  function handleCheckInCardPress() {
    // Read at the press, not at the last drawing, so the choice follows the current state.
    const { oprData, getOprData } = appStore.getState();
    const goHome = () => void getOprData();
    // Tested before the check-in: whoever operates a unit while checked in must land here, not at
    // the check-out.
    if (oprData.isOperatingUnit === 1) navigation.navigate('ChangeAct', { goHome });
    else if (oprData.isCheckedIn === 1) showConfirmCheckOutDialog();
    else navigation.navigate('FitToWork', { goHome });
  }

  return { isCheckingOut, handleCheckInCardPress };
}

function reportCheckOut() {
  const app = appStore.getState();
  const organizationId = resolveOrganizationIdFromContext(app);
  const { nrp } = app.userData;
  // Skipped without an organization or nrp. The time is the phone's clock, written in UTC.
  if (organizationId && nrp) void syncCheckOutToHris({ nrp, organizationId, time: new Date().toISOString() });
}
