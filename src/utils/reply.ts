// Servers can send anything, so their replies are read through these. `recordOf` and `listOf` throw if something else has come;
// `recordIn` and `recordsOf` go on with nothing, and `textOf` with "".

export type Reply = Record<string, unknown>;

export const INCOMPLETE = 'Jawaban server tidak lengkap';

export const isRecord = (value: unknown): value is Reply =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The record, or a failure where a server sent anything else. */
export function recordOf(value: unknown): Reply {
  if (!isRecord(value)) throw new Error(INCOMPLETE);
  return value;
}

/** The record, or an empty one where a server sent anything else. */
export const recordIn = (value: unknown): Reply => (isRecord(value) ? value : {});

/** The records of a list, or a failure where a server sent anything else. */
export function listOf(value: unknown): Reply[] {
  if (!Array.isArray(value)) throw new Error(INCOMPLETE);
  return value.filter(isRecord);
}

/** The records of a list, or none where a server sent anything else. */
export const recordsOf = (value: unknown) => (Array.isArray(value) ? listOf(value) : []);

/** The records in the `data` of a reply, or none where it has no list. */
export const rowsOf = (reply: unknown) => recordsOf(recordOf(reply).data);

/** What a server says to the user; "" where it says nothing. */
export function messageOf(reply: unknown) {
  const { message } = recordIn(reply);
  return typeof message === 'string' ? message : '';
}

/** What can be read of a value; "" for anything else. */
export const textOf = (value: unknown) => (['string', 'number'].includes(typeof value) ? String(value) : '');

/** The same of several fields: `textsOf(row, ['id', 'nama'])` gives `{ id: string, nama: string }`. */
export const textsOf = <Name extends string>(reply: Reply, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, textOf(reply[name])])) as Record<Name, string>;

/** By which a server knows a thing. A number stays one: it goes back as it came. */
export const idOf = (id: unknown) => (typeof id === 'number' ? id : textOf(id));

/** The finite number that a value holds, also as a text; 0 for anything else. */
export function numberOf(value: unknown) {
  const number = Number(textOf(value));
  return Number.isFinite(number) ? number : 0;
}

/** The same of several fields, as `textsOf` reads texts. */
export const numbersOf = <Name extends string>(reply: Reply, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, numberOf(reply[name])])) as Record<Name, number>;

/** What a table shows of a value: "-" for nothing and for the number 0. */
export const orDash = (value: unknown) => textOf(value || '') || '-';
