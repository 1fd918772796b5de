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

/** A copy of a JSON value in which the values of sensitive keys read "***", at any depth. */
export function maskSensitive(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(maskSensitive);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [key, MASKED_KEYS.has(key) ? MASK : maskSensitive(inner)]),
  );
}

/** The same for an address: `/homeScreen?token=abc` becomes `/homeScreen?token=***`. */
export const maskUrl = (url: string) =>
  url.replace(/([?&])([^=&#]+)=([^&#]*)/g, (pair, before, key) =>
    MASKED_KEYS.has(key) ? `${before}${key}=${MASK}` : pair,
  );
