/*
 * Holds the entries of the stop dialog, checks them and sends them. `showHmStopDialog` opens the
 * dialog, `confirmHmStop` validates, closes and submits, and the entries are cleared on success or
 * on cancelling. After a failed sending they stay, so reopening the dialog can offer them again.
 */
import { useState } from 'react';
import { useSending } from '@/components/useSending';
import { useSnackbar } from '@/components/useSnackbar';
import { appStore } from '@/context';
import { keyboard } from '@/platform/keyboard';
import { submitHmStop } from '@/services/older/meter';
import { failureText } from '@/utils/failure';

/** Ends the operation of today's unit. The owner draws the `snackbar` and a `DialogStopOperasi` with `dialog`. */
export function useStopOperation() {
  const { snackbar, show: showSnackbar } = useSnackbar();
  const { isSending, send } = useSending({ servesAgain: true, setsLoading: true });
  const [hmStopDialogVisible, setHmStopDialogVisible] = useState(false);
  const [hmStop, setHmStop] = useState('');
  const [parkingLocation, setParkingLocation] = useState('');

  // During a sending this sets the flag to false, so a second stop cannot be entered meanwhile.
  const showHmStopDialog = () => setHmStopDialogVisible(!isSending);

  /** The next unit begins without the values of this one. */
  function clear() {
    setHmStop('');
    setParkingLocation('');
  }

  function hideHmStopDialog() {
    setHmStopDialogVisible(false);
    clear();
  }

  async function confirmHmStop() {
    const { status, userData, getStatus } = appStore.getState();
    // The reading may equal the one at the start but not lie below it: with a start of 1200, 1200
    // passes and 1199 is refused. The dialog stays open.
    if (!hmStop || Number(hmStop) < Number(status.hmStart)) {
      showSnackbar('Input tidak valid');
      keyboard.dismiss();
      return;
    }
    // Blanks at the ends do not count towards the four characters, though the text is sent as
    // typed.
    if (parkingLocation.trim().length < 4) {
      showSnackbar('Isikan lokasi parkir');
      return;
    }
    // The entries go only once the service has accepted them. A rejection skips both `clear` and
    // the refresh of the status.
    async function submit() {
      const { nrp } = userData;
      await submitHmStop({ nrp, unit: status.unit, hm: hmStop, lokasi: parkingLocation });
      clear();
      getStatus();
    }
    // Sets the flag directly, because `hideHmStopDialog` would also clear the entries that a retry
    // needs.
    setHmStopDialogVisible(false);
    await send(submit, {
      success: () => undefined, // the status shows it
      failure: (cause) => ['Update HM Stop Gagal', `Terjadi kesalahan:${failureText(cause)}`],
    });
  }

  const dialog = {
    hmStopDialogVisible,
    hmStop,
    setHmStop,
    parkingLocation,
    setParkingLocation,
    confirmHmStop,
    hideHmStopDialog,
  };
  return { showHmStopDialog, dialog, snackbar };
}
