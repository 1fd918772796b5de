/*
 * Asks the system for the camera and sums up its reply as granted, denied or blocked.
 */
import { alert } from '@/platform/alerts';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';

/**
 * Keyed by the platform's own replies: 'never_ask_again' becomes 'blocked', as asking again would
 * show no dialog and just the settings can help.
 */
const answers = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const;

export async function ensureCameraPermission() {
  const answer = await permissions.request('CAMERA', {
    title: 'Izin Kamera',
    message: 'Aplikasi perlu mengakses kamera untuk memindai QR event.',
    buttonNegative: 'Batal',
  });
  return answers[answer];
}

/** For whom the system asks no more. */
export const promptOpenCameraSettings = () =>
  alert('Izin Kamera Dibutuhkan', 'Aktifkan izin kamera di Pengaturan untuk memindai QR event.', [
    { text: 'Batal', style: 'cancel' },
    { text: 'Buka Pengaturan', onPress: () => void links.openSettings() },
  ]);
