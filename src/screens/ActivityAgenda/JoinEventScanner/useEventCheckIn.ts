import { useRef } from 'react';
import { useSending } from '@/components/kit';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { resolveOrganizationId } from '@/context/organization';
import { alert } from '@/platform/alerts';
import { checkInByQrCode, type EventParticipation, QR_CODE_PATTERN } from '@/services/ess/events';
import { parseDate } from '@/utils/date';
import { failureText } from '@/utils/failure';

const refusals = new Map([
  ['NOT_FOUND', 'Kode Tidak Ditemukan'],
  ['BAD_REQUEST', 'Belum Dibuka'],
  ['CONFLICT', 'Kuota Penuh'],
]);

/** Whoever had joined before has come now; the others join by coming, or have come already. */
function welcomeOf({ joinedAt = '', checkedInAt = '' }: Partial<EventParticipation> = {}) {
  const isFirstTime = parseDate(joinedAt) < parseDate(checkedInAt);
  return isFirstTime ? 'Selamat datang! Kehadiran kamu sudah tercatat.' : 'Kamu sudah ter-check-in di event ini.';
}

/** Checks in by a code that was read or typed, one at a time. After a success the page is left. */
export function useEventCheckIn(onDone: () => void) {
  const { goBack } = useStack();
  const { isSending, send } = useSending();
  /** From the moment that a code is taken until the user has read what came of it: a camera goes on reading. */
  const isLocked = useRef(false);

  const showError = (title: string, message = '') =>
    alert(title, message, [
      {
        text: 'OK',
        onPress: () => {
          isLocked.current = false;
        },
      },
    ]);

  async function checkIn(code: string, nrp: string) {
    const app = appStore.getState();
    const reply = await checkInByQrCode(code, nrp, app.userData.nama, resolveOrganizationId(app));
    if (reply.success) return reply.data;
    throw Object.assign(new Error(reply.message || 'Gagal check-in ke event.'), { title: refusals.get(reply.error) });
  }

  function handleCheckIn(text: string) {
    if (isLocked.current) return;
    isLocked.current = true;
    const code = text.trim().toUpperCase();
    const nrp = String(appStore.getState().userData.nrp ?? '');
    if (!QR_CODE_PATTERN.test(code)) return showError('Kode Tidak Valid', 'Format kode harus seperti EVT-XXXXXXXXXX.');
    if (!nrp) return showError('Belum Login', 'Data user belum tersedia. Silakan masuk ulang.');
    void send(() => checkIn(code, nrp), {
      success: (participation) => ['Check-in Berhasil', welcomeOf(participation)],
      failure: (cause) => [
        (cause as { title?: string }).title ?? 'Gagal',
        failureText(cause, 'Tidak dapat terhubung ke server.'),
      ],
      onFailure: (notice) => showError(...notice),
      onOk() {
        onDone();
        goBack();
      },
    });
  }
  return { isProcessing: isSending, handleCheckIn };
}
