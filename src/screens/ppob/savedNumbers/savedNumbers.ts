import { storage } from '@/platform/storage';

/** How many digits a number has. */
const lengths = { phone: [8, 15], bpjs: [10, 13], pdam: [4, 20], pln: [10, 13] } as const;

/** What a number belongs to. Tokens and bills for electricity have the same ones. */
export type SavedNumberKind = keyof typeof lengths;

const MOST = 10;

/** The digits of a number of any kind. */
export const normalizePhone = (text: string) => text.replace(/\D/g, '');

export function isValidNumber(text: string, kind: SavedNumberKind = 'phone') {
  const { length } = normalizePhone(text);
  const [least, most] = lengths[kind];
  return length >= least && length <= most;
}

/** Under this key the phone keeps an employee's numbers. */
export const keyFor = (nrp: string, kind: SavedNumberKind) =>
  kind === 'phone' ? `ppob:savedPhones:${nrp}` : `ppob:savedNumbers:${nrp}:${kind}`;

/** Changes take their turn: each writes the whole list. */
let lastChange: Promise<unknown> = Promise.resolve();

function change(nrp: string, kind: SavedNumberKind, edit: (numbers: string[]) => string[]) {
  const turn = lastChange.then(async () => {
    const numbers = edit(await getSavedNumbers(nrp, kind));
    await storage.setItem(keyFor(nrp, kind), JSON.stringify(numbers));
    return numbers;
  });
  lastChange = turn.catch(() => {});
  return turn;
}

/** The newest first. What can't be read counts as nothing, and makes room for the next number. */
export async function getSavedNumbers(nrp: string, kind: SavedNumberKind = 'phone'): Promise<string[]> {
  if (!nrp) return [];
  try {
    const stored: unknown = JSON.parse((await storage.getItem(keyFor(nrp, kind))) || '[]');
    return Array.isArray(stored) ? stored.filter((number) => typeof number === 'string') : [];
  } catch {
    return [];
  }
}

/** Puts a number in front, and gives what is kept then. */
export async function saveSavedNumber(nrp: string, number: string, kind: SavedNumberKind = 'phone') {
  const digits = normalizePhone(number);
  if (!nrp || !isValidNumber(digits, kind)) return getSavedNumbers(nrp, kind);
  return change(nrp, kind, (numbers) => [digits, ...numbers.filter((other) => other !== digits)].slice(0, MOST));
}

export const removeSavedNumber = (nrp: string, number: string, kind: SavedNumberKind = 'phone') =>
  change(nrp, kind, (numbers) => numbers.filter((other) => other !== number));

export const isValidPhone = (text: string) => isValidNumber(text);
export const getSavedPhones = (nrp: string) => getSavedNumbers(nrp);
export const saveSavedPhone = (nrp: string, number: string) => saveSavedNumber(nrp, number);
export const removeSavedPhone = (nrp: string, number: string) => removeSavedNumber(nrp, number);
