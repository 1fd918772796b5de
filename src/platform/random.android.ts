import { getRandomValues, randomUUID } from 'expo-crypto';

// Hermes has no random source of its own, and the log's cipher refuses to work without a secure one.
Object.assign(globalThis, { crypto: { getRandomValues, randomUUID } });
