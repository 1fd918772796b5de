/*
 * Runs the saved numbers on a Map in place of the phone's storage, and looks at what the calls
 * give as well as at the text that is stored. The first test holds the lengths and keys of each
 * kind; the second holds order, limit, duplicates, damaged texts and failing writes.
 */
import { expect, test } from '@playwright/test';
import type { SavedNumberKind } from './savedNumbers';

/** The store, on a phone that answers each question a moment later. */
async function setUp() {
  const { storage } = await import('@/platform/storage');
  const stored = new Map<string, string>();
  const phone = {
    getItem: async (key: string) => stored.get(key) ?? null,
    setItem: async (key: string, text: string) => void stored.set(key, text),
  };
  // Changes the shared object in place: `savedNumbers` looks up its methods at each call, so it
  // meets these and not the phone's.
  Object.assign(storage, phone);
  return { storage, stored, ...(await import('./savedNumbers')) };
}

const digits = (count: number) => '1234567890'.repeat(3).slice(0, count);

test('numbers of each kind have their own lengths and their own place', async () => {
  const { stored, saveSavedNumber, isValidNumber } = await setUp();
  const kinds: [kind: SavedNumberKind, key: string, least: number, most: number][] = [
    ['phone', 'ppob:savedPhones:1', 8, 15],
    ['bpjs', 'ppob:savedNumbers:1:bpjs', 10, 13],
    ['pdam', 'ppob:savedNumbers:1:pdam', 4, 20],
    ['pln', 'ppob:savedNumbers:1:pln', 10, 13],
  ];
  for (const [kind, key, least, most] of kinds) {
    // For a phone these are 7, 8, 15 and 16 digits, of which only 8 and 15 are stored, the later
    // one in front.
    for (const length of [least - 1, least, most, most + 1]) {
      expect(isValidNumber(`${digits(length)} -`, kind), `${kind} ${length}`).toBe(length >= least && length <= most);
      await saveSavedNumber('1', digits(length), kind);
    }
    expect(JSON.parse(stored.get(key) ?? ''), kind).toEqual([digits(most), digits(least)]);
  }
  await saveSavedNumber('', digits(10));
  expect(stored.size).toBe(kinds.length);
});

test('the ten newest are kept as digits, each once, however fast they come', async () => {
  const { storage, stored, getSavedNumbers, saveSavedNumber, removeSavedNumber } = await setUp();
  const key = 'ppob:savedPhones:1';
  for (const [text, numbers] of [
    ['', []],
    ['{"0811":1}', []],
    ['[1,"08110000",{},null,"08110001"]', ['08110000', '08110001']],
    ['["0811', []],
  ] as const) {
    stored.set(key, text);
    expect(await getSavedNumbers('1'), text).toEqual(numbers);
  }

  // All start at once. Without turns, each would read the same old list and overwrite the others;
  // in turn, the first, 81100000, is the one pushed out.
  const eleven = Array.from({ length: 11 }, (_, place) => String(81100000 + place));
  await Promise.all(eleven.map((number) => saveSavedNumber('1', number)));
  const ten = eleven.slice(1).reverse();
  expect(await getSavedNumbers('1')).toEqual(ten);
  const [newest = '', second = '', ...rest] = ten;
  // Saving strips the text to 81100009, the second newest, which moves to the front instead of
  // appearing twice.
  expect(await saveSavedNumber('1', '811-000 09')).toEqual([second, newest, ...rest]);
  // Removal strips nothing, so this spelling matches no stored number and all ten stay.
  expect(await removeSavedNumber('1', '811-000 09')).toHaveLength(10);
  expect(await removeSavedNumber('1', second)).toEqual([newest, ...rest]);

  const { setItem } = storage;
  // The caller gets the error, but the queue swallows it, so the next save still has its turn.
  storage.setItem = () => Promise.reject(new Error('full'));
  await expect(saveSavedNumber('1', second)).rejects.toThrow('full');
  storage.setItem = setItem;
  expect(await saveSavedNumber('1', second)).toEqual([second, newest, ...rest]);
});
