import { maskBody } from './maskSensitive';
import { messageOf, recordIn } from './reply';

/** What a user reads of a failure: its message, else its text, else the fallback. */
export function failureText(failure: unknown, fallback = 'Terjadi kesalahan') {
  const { message } = (failure ?? {}) as { message?: unknown };
  if (typeof message === 'string' && message) return message;
  const text = typeof failure === 'object' ? '' : String(failure ?? '');
  return text || fallback;
}

/** How a service explains its refusal: by the `error.message` or the `message` of its reply; "" where it doesn't. */
export function refusalOf(failure: unknown) {
  const { data } = recordIn(failure);
  return messageOf(recordIn(data).error) || messageOf(data);
}

/** The same, or else what a user reads of any failure. */
export const reasonText = (failure: unknown, fallback: string) => refusalOf(failure) || failureText(failure, fallback);

/** For the alerts that tell of a failure in JSON: as it is, it would lose its message there. */
export const failureJson = (failure: unknown) =>
  JSON.stringify({ message: failureText(failure), status: (failure as { status?: number } | undefined)?.status });

/** What the console gets of a failure: never what was sent, nor the server's reply. */
export const describeFailure = (failure: unknown) =>
  failure instanceof Error ? `${failure.name}: ${failure.message}` : failureText(failure);

/** For the console, where the server's words matter: the status and the masked body of the reply, if one came. */
export function replyBehind(failure: unknown) {
  const { status, data } = (failure ?? {}) as { status?: number; data?: unknown };
  return status === undefined ? [] : [status, maskBody(data)];
}
