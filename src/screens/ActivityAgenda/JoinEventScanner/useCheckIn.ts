import { useRef, useState } from 'react';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { resolveOrganizationId } from '@/context/organization';
import { alert } from '@/platform/alerts';
import { events } from '@/platform/events';
import { checkInByQrCode, type EventParticipation, QR_CODE_PATTERN } from '@/services/ess/events';
import { failureText } from '@/utils/failure';

const refusals = new Map([
  ['NOT_FOUND', 'Kode Tidak Ditemukan'],
  ['BAD_REQUEST', 'Belum Dibuka'],
  ['CONFLICT', 'Kuota Penuh'],
]);

/** Whoever had joined before has come now; the others join by coming, or have come already. */
function welcomeOf({ joinedAt = '', checkedInAt = '' }: Partial<EventParticipation> = {}) {
  const isFirstTime = new Date(joinedAt || Number.NaN) < new Date(checkedInAt || Number.NaN);
  return isFirstTime ? 'Selamat datang! Kehadiran kamu sudah tercatat.' : 'Kamu sudah ter-check-in di event ini.';
}

/** Checks in by a code that was read or typed, one at a time. After a success the page is left. */
export function useCheckIn(onDone: () => void) {
  const navigation = useStack();
  const [isProcessing, setIsProcessing] = useState(false);
  /** From the moment that a code is taken until the user has read what came of it: a camera goes on reading. */
  const isLocked = useRef(false);

  const showError = (title: string, message: string) =>
    alert(title, message, [
      {
        text: 'OK',
        onPress: () => {
          isLocked.current = false;
        },
      },
    ]);

  function leave() {
    onDone();
    if (navigation.isFocused()) navigation.goBack();
    else events.emit('form:arrivedLate', undefined);
  }

  async function handleCheckIn(text: string) {
    if (isLocked.current) return;
    isLocked.current = true;
    const code = text.trim().toUpperCase();
    const app = appStore.getState();
    const nrp = String(app.userData.nrp ?? '');
    if (!QR_CODE_PATTERN.test(code)) return showError('Kode Tidak Valid', 'Format kode harus seperti EVT-XXXXXXXXXX.');
    if (!nrp) return showError('Belum Login', 'Data user belum tersedia. Silakan masuk ulang.');
    setIsProcessing(true);
    try {
      const reply = await checkInByQrCode(code, nrp, app.userData.nama, resolveOrganizationId(app));
      if (reply.success) alert('Check-in Berhasil', welcomeOf(reply.data), [{ text: 'OK', onPress: leave }]);
      else showError(refusals.get(reply.error) ?? 'Gagal', reply.message || 'Gagal check-in ke event.');
    } catch (failure) {
      showError('Gagal', failureText(failure, 'Tidak dapat terhubung ke server.'));
    } finally {
      setIsProcessing(false);
    }
  }
  return { isProcessing, handleCheckIn };
}
