import { alert } from '@/platform/alerts';
import { copyText } from '@/platform/clipboard';
import { device } from '@/platform/device';
import { haptics } from '@/platform/haptics';
import { toast } from '@/platform/toast';
import type { HapticKind } from '@/platform/types';

/** The message counts, not whether the phone can shake. */
export function triggerHaptic(kind: HapticKind) {
  try {
    haptics.play(kind);
  } catch {}
}

/** From Android 13 on the system tells by itself that something was copied. */
export function showToast(text: string) {
  if (device.os !== 'android') alert('', text);
  else if ((device.apiLevel ?? 0) < 33) toast(text);
}

/** Without the signs of its markdown, which a screen reader would read out. */
export const toSpokenText = (answer: string) => answer.replace(/[*#`|]|-{3,}/g, '');

export const copyMessage = (text: string) =>
  copyText(text).then(
    () => showToast('Disalin ke clipboard'),
    () => showToast('Gagal menyalin'),
  );
