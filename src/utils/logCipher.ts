import { settings } from '@/config/settings';
import { loadSodium } from '@/platform/sodium';

/** Builds for the practice site seal to its own key, whose secret half lies in `sandbox/`. */
const recipientKey = process.env.EXPO_PUBLIC_GATEWAY
  ? 'X2NIeouu3NnwFWlvsz+ws6SC3DDvc7+ctEkq45XotXg='
  : settings.logRecipientKey;

let sodium: Awaited<ReturnType<typeof loadSodium>>;
/** To be awaited before the first call of the other functions. */
export async function loadCipher() {
  sodium ??= await loadSodium();
}

const toBase64 = (...parts: Uint8Array[]) => {
  const bytes = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let offset = 0;
  for (const part of parts) {
    bytes.set(part, offset);
    offset += part.length;
  }
  return sodium.to_base64(bytes, sodium.base64_variants.ORIGINAL);
};
const fromBase64 = (text: string) => sodium.from_base64(text, sodium.base64_variants.ORIGINAL);

export const newDataKey = () => sodium.randombytes_buf(sodium.crypto_secretbox_KEYBYTES);

/** The data key, sealed to the recipient: a fresh public key, the nonce and the box, as base64. */
export function sealDataKey(key: Uint8Array) {
  const sender = sodium.crypto_box_keypair();
  const nonce = sodium.randombytes_buf(sodium.crypto_box_NONCEBYTES);
  const box = sodium.crypto_box_easy(key, nonce, fromBase64(recipientKey), sender.privateKey);
  return toBase64(sender.publicKey, nonce, box);
}

export function encryptLine(text: string, key: Uint8Array) {
  const nonce = sodium.randombytes_buf(sodium.crypto_secretbox_NONCEBYTES);
  return toBase64(nonce, sodium.crypto_secretbox_easy(text, nonce, key));
}

/** The line's text, or null when this key does not open it. */
export function decryptLine(line: string, key: Uint8Array) {
  try {
    const bytes = fromBase64(line);
    const nonceLength = sodium.crypto_secretbox_NONCEBYTES;
    const text = sodium.crypto_secretbox_open_easy(bytes.slice(nonceLength), bytes.slice(0, nonceLength), key);
    return sodium.to_string(text);
  } catch {
    return null;
  }
}
