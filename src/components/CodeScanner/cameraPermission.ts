import { alert } from '@/platform/alerts';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';

const answers = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const;

/** Says what the camera is for, should the system want to explain it. */
export async function ensureCameraPermission(message: string) {
  const answer = await permissions.request('CAMERA', { title: 'Izin Kamera', message, buttonNegative: 'Batal' });
  return answers[answer];
}

/** For whom the system asks no more. */
export const promptOpenCameraSettings = (message: string) =>
  alert('Izin Kamera Dibutuhkan', message, [
    { text: 'Batal', style: 'cancel' },
    { text: 'Buka Pengaturan', onPress: () => void links.openSettings() },
  ]);
