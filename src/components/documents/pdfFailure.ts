import { maskUrl } from '@/utils/maskSensitive';
import { messageOf } from '@/utils/reply';

/** Why a PDF can't be read: what the console calls the reason, and its text. A viewer may fail with a value of any type. */
export function explainPdfFailure(failure: unknown): [kind: string, text: string] {
  if (failure instanceof Error) return ['Error message:', maskUrl(failure.message)];
  if (typeof failure !== 'object') return ['Unknown error:', maskUrl(String(failure))];
  return ['Error object:', maskUrl(messageOf(failure) || JSON.stringify(failure))];
}
