type Sodium = typeof import('libsodium-wrappers');

/** Native code; Expo's own client, which lacks it, gets the slower plain JavaScript form. */
export async function loadSodium(): Promise<Sodium> {
  const native: Sodium = require('react-native-libsodium');
  const sodium: Sodium = 'jsi_crypto_secretbox_easy' in globalThis ? native : require('libsodium-wrappers');
  await sodium.ready;
  return sodium;
}
