/** What a user reads of a failure: its message, else its text, else the fallback. */
export function failureText(failure: unknown, fallback = 'Terjadi kesalahan') {
  const { message } = (failure ?? {}) as { message?: unknown };
  if (typeof message === 'string' && message) return message;
  const text = typeof failure === 'object' ? '' : String(failure ?? '');
  return text || fallback;
}

/** What the console gets of a failure: never what was sent, nor the server's reply. */
export const describeFailure = (failure: unknown) =>
  failure instanceof Error ? `${failure.name}: ${failure.message}` : failureText(failure);
