const MASKED_KEYS = new Set([
  'password',
  'old_password',
  'new_password',
  'token',
  'userToken',
  'fcmToken',
  'authorization',
  'Authorization',
  'biometric_password',
  'biometric_nrp',
]);
const MASK = '***';

/** The same for an address, or for a text that holds one: `/homeScreen?token=abc` becomes `/homeScreen?token=***`. */
export const maskUrl = (text: string) =>
  text.replace(/([?&])([^=&#?\s]+)=([^&#\s]*)/g, (pair, before, key) =>
    MASKED_KEYS.has(key) ? `${before}${key}=${MASK}` : pair,
  );

/** A copy of a JSON value in which the values of sensitive keys read "***", at any depth. */
export function maskSensitive(value: unknown): unknown {
  if (typeof value === 'string') return maskUrl(value);
  if (Array.isArray(value)) return value.map(maskSensitive);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [key, MASKED_KEYS.has(key) ? MASK : maskSensitive(inner)]),
  );
}

const isJson = (value: object) => Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;

/** What may be shown of a request's or a reply's body. Text that is no JSON could repeat a password anywhere. */
export function maskBody(body: unknown) {
  if (body === undefined || body === null || body === '') return undefined;
  try {
    const value = typeof body === 'string' ? JSON.parse(body) : body;
    if (typeof value !== 'object' || isJson(value)) return maskSensitive(value);
  } catch {}
  return '[unparseable body]';
}
