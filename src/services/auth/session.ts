import { storage } from '@/platform/storage';
import { traces } from '@/platform/traces';

/** What this phone remembers of whoever is signed in. */
export type Session = { token: string; deviceId: string; siteId: string; isPublicNetwork: string };

const keys = { token: 'userToken', deviceId: 'deviceId', siteId: 'siteId', isPublicNetwork: 'isPublicNetwork' };
const entries = Object.entries(keys) as [keyof Session, string][];

export const saveSession = (session: Session) => storage.multiSet(entries.map(([name, key]) => [key, session[name]]));

/** Null stands for what isn't stored. */
export async function readSession() {
  const stored = new Map(await storage.multiGet(Object.values(keys)));
  const session = Object.fromEntries(entries.map(([name, key]) => [name, stored.get(key) ?? null]));
  return session as { [Name in keyof Session]: string | null };
}

/** The token of whoever is signed in; null when nobody is. */
export const findToken = () => storage.getItem(keys.token);

/** The same, for requests that can't do without one. */
export async function readToken() {
  const token = await findToken();
  if (!token) throw new Error('Silakan login kembali');
  return token;
}

/** Nothing of whoever was signed in stays on the phone, but in the secure store. */
export function forgetUser() {
  traces.remove();
  return storage.clear();
}
