/** Reads the claims of a token. Nothing here checks a signature: the server does. */
type Claims = Record<string, unknown>;

/** One part of a token as text, a character for each byte. */
export function base64URLDecode(text: string) {
  const base64 = text
    .replace(/-/g, '+')
    .replace(/_/g, '/')
    .replace(/[^A-Za-z0-9+/]/g, '');
  return atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, '='));
}

function readParts<T>(token: string, what: string, read: (header: string, payload: string, signature: string) => T): T {
  try {
    const [header, payload, signature, ...more] = token.split('.');
    if (header === undefined || payload === undefined || signature === undefined || more.length > 0)
      throw new Error('Invalid JWT token format');
    return read(header, payload, signature);
  } catch (cause) {
    throw new Error(`Failed to decode ${what}: ${cause}`);
  }
}

const parse = (part: string): Claims => JSON.parse(base64URLDecode(part));

export const decodeJWT = (token: string) =>
  readParts(token, 'JWT', (header, payload, signature) => ({
    header: parse(header),
    payload: parse(payload),
    signature,
  }));
export const decodeJWTEnhanced = decodeJWT;
export const decodeJWTPayload = (token: string) => readParts(token, 'JWT payload', (_, payload) => parse(payload));
export const decodeJWTHeader = (token: string) => readParts(token, 'JWT header', (header) => parse(header));

/** A token that can't be read counts as expired, one without an end does not. */
export function isJWTExpired(token: string) {
  try {
    const { exp } = decodeJWTPayload(token);
    return Boolean(exp) && Number(exp) < Math.floor(Date.now() / 1000);
  } catch {
    return true;
  }
}

export function getJWTExpirationDate(token: string) {
  try {
    const { exp } = decodeJWTPayload(token);
    return exp ? new Date(Number(exp) * 1000) : null;
  } catch {
    return null;
  }
}
