/*
 * Keeps entries in a map and hands them out only for a short while after a recognised fingerprint.
 * `prompt` moves `unlockedUntil`, and `get` compares it with the clock.
 */
import { phone } from './phone';
import type { Biometrics, SecureStore } from './types';

/** In memory alone: a password never goes into the browser's storage. */
const entries = new Map<string, string>();
let unlockedUntil = 0;

export const secureStore: SecureStore = {
  set: async (entry, text) => void entries.set(entry, text),
  // Null means either locked or not stored; the caller cannot tell which.
  get: async (entry) => (Date.now() < unlockedUntil ? (entries.get(entry) ?? null) : null),
  remove: async (entry) => void entries.delete(entry),
};

export const biometrics: Biometrics = {
  sensor: async () =>
    phone.fingerprint === 'missing' ? { available: false } : { available: true, biometryType: 'Biometrics' },
  async prompt({ promptMessage }) {
    phone.asked.push(`fingerprint: ${promptMessage}`);
    if (phone.fingerprint === 'locked') return 'locked';
    if (phone.fingerprint !== 'matches') return 'refused';
    // Recognised at 10,000 ms, reads work through 14,999 ms.
    unlockedUntil = Date.now() + 5000;
    return 'recognised';
  },
};
