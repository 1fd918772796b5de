/*
 * Keeps the older form's answers as list positions, sends them as the site's codes and then offers
 * the check-in. The check-in starts only when the employee presses OK on the success alert, so the
 * two requests never overlap within one submission. Both show the app-wide loading state and clear
 * it whatever the result.
 */
import { useRef, useState } from 'react';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { reportClock } from '@/context/reportClock';
import { alert } from '@/platform/alerts';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { submitCheckIn } from '@/services/attendance/clock';
import { syncCheckInToHris } from '@/services/attendance/hris';
import { submitFtw } from '@/services/attendance/olderFitToWork';
import type { ServerOption } from '@/utils/serverOption';
import { type FtwChoices, outcomeOf } from './outcome';
import type { FtwLists } from './useOldFtwForm';

/**
 * Position 2 gives the third row's code; without a choice, -1 finds no row and gives undefined.
 */
const codeOf = (options: ServerOption[] = [], position = -1) => options[position]?.code;

/** The employee's answers, their way to the site, and the check-in that follows. */
export function useStatement(lists: FtwLists) {
  const navigation = useStack();
  // A ref changes at once, so a second press is stopped even before the page renders again.
  const isSending = useRef(false);
  const [choices, setChoices] = useState<FtwChoices>({});
  const [textObat, setTextObat] = useState('');

  const choose = (choice: FtwChoices) => setChoices((last) => ({ ...last, ...choice }));
  // Empties the four main choices, so outcomeOf gives nothing and another press asks for the
  // answers again. The kind of medicine is kept, as is the description.
  const resetState = () => setChoices(({ jenisObatId }) => ({ jenisObatId }));

  async function handleKirim() {
    if (!outcomeOf(choices)) return alert('Oops!', 'Lengkapi isian.');
    if (isSending.current) return;
    isSending.current = true;
    const { userData, setLoading } = appStore.getState();
    setLoading(true);
    try {
      const message = await submitFtw({
        nrp: userData.nrp,
        lokasi_id: codeOf(lists.lokasiOptions, choices.lokasiId),
        kondisi: codeOf(lists.sehatOptions, choices.sehatId),
        obat: codeOf(lists.obatOptions, choices.obatId),
        jam_istirahat: codeOf(lists.jamOptions, choices.jamId),
        jenis_obat: codeOf(lists.jenisObatOptions, choices.jenisObatId),
        jenis_obat_input_text: textObat,
      });
      alert('Sukses', message, [{ text: 'OK', onPress: () => void checkIn() }]);
      resetState();
    } catch {
      alert('Terjadi kesalahan !');
    } finally {
      // Released after failure too, or the employee could not try again.
      isSending.current = false;
      setLoading(false);
    }
  }

  async function checkIn() {
    const app = appStore.getState();
    app.setLoading(true);
    try {
      const token = await storage.getItem('userToken');
      if (!token) throw new Error('Silakan login kembali');
      const { isAccepted, message } = await submitCheckIn({ token, deviceid: await device.getUniqueId() });
      // A refusal leaves the page open; the finally block still ends the loading.
      if (!isAccepted) return alert(message || 'Oops!');
      reportClock(syncCheckInToHris, app);
      void app.getOprData();
      // The employee may have moved on during the wait, and going back would then close a
      // different page.
      if (navigation.isFocused()) navigation.goBack();
    } catch {
      alert('Oops!');
    } finally {
      app.setLoading(false);
    }
  }

  return { choices, choose, textObat, setTextObat, handleKirim };
}
