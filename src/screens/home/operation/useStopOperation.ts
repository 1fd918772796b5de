/*
 * Holds the fields and the visibility of the dialog that ends a unit's operation. Opening it
 * clears the fields, and confirming checks them, closes the dialog, sends the values and then
 * refreshes the status. Input errors go to the snackbar and leave the dialog open, while a failed
 * request is told in an alert.
 */
import { useState } from 'react';
import { useSnackbar } from '@/components/useSnackbar';
import { appStore } from '@/context';
import { alert } from '@/platform/alerts';
import { keyboard } from '@/platform/keyboard';
import { submitHmStop } from '@/services/operation';
import { failureText } from '@/utils/failure';

/** Ends the operation of today's unit. The owner draws the `snackbar` and a `DialogStopOperasi` with `dialog`. */
export function useStopOperation() {
  const { snackbar, show: showSnackbar } = useSnackbar();
  const [hmStopDialogVisible, setHmStopDialogVisible] = useState(false);
  const [hmStop, setHmStop] = useState('');
  const [parkingLocation, setParkingLocation] = useState('');

  /** Its fields open empty, so the last unit's values must not be sent again. */
  function showHmStopDialog() {
    setHmStop('');
    setParkingLocation('');
    setHmStopDialogVisible(true);
  }

  const hideHmStopDialog = () => setHmStopDialogVisible(false);

  async function confirmHmStop() {
    // Read at the press, so the start value and the unit are the latest in the store.
    const { status, userData, setLoading, getStatus } = appStore.getState();
    // The end may equal the start: with a start of 1200, 1199 is refused and 1200 passes.
    if (!hmStop || Number(hmStop) < Number(status.hmStart)) {
      showSnackbar('Input tidak valid');
      keyboard.dismiss();
      return;
    }
    // Spaces at the ends don't count: ' P1 ' has two characters and is refused.
    if (parkingLocation.trim().length < 4) {
      showSnackbar('Isikan lokasi parkir');
      return;
    }
    hideHmStopDialog();
    setLoading(true);
    try {
      await submitHmStop({ nrp: userData.nrp, unit: status.unit, hm: hmStop, lokasi: parkingLocation }).finally(() =>
        setLoading(false),
      );
      // Reached on success alone, as a failure jumps to the catch.
      getStatus();
    } catch (failure) {
      alert('Update HM Stop Gagal', `Terjadi kesalahan:${failureText(failure)}`);
    }
  }

  const dialog = { hmStopDialogVisible, setHmStop, setParkingLocation, confirmHmStop, hideHmStopDialog };
  return { showHmStopDialog, dialog, snackbar };
}
