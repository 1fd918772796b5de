/*
 * Checks the rules of a permit request without a page: how many days a kind grants, how departure
 * and return are reckoned, and when the entries are complete.
 */
import { expect, test } from '@playwright/test';
import { countDays, departureOn, type PermitEntries, returnFrom, toPermitRequest } from './permit';

const kind = { id: 0, code: 11, name: 'Keluarga sakit', record: {}, durasi: 3 };
const all: PermitEntries = { kind, jml_hari: '3', awalIzin: '2026-12-31', catatan: '' };
const employee = { nrp: '12345', appr_group: 4 };

for (const [jml_hari, days] of [
  [undefined, undefined],
  ['', undefined],
  ['dua', undefined],
  ['-1', undefined],
  ['0', 0],
  ['3', 3],
  ['4', undefined],
  [' 2 hari', 2],
] as const)
  test(`of three days, "${jml_hari}" are ${days}`, () => {
    expect(countDays({ kind, jml_hari })).toBe(days);
    // The request keeps the text as it was typed: " 2 hari" goes up unchanged, though 2 days are
    // reckoned from it.
    expect(toPermitRequest({ ...all, jml_hari }, employee)?.jml_hari).toBe(days === undefined ? undefined : jml_hari);
  });

test('before a kind is chosen, no day is granted', () => {
  expect([countDays({ jml_hari: '0' }), countDays({ jml_hari: '1' })]).toEqual([0, undefined]);
});

test('the return rolls over months and years', () => {
  // 2028 is a leap year, so two days after 28 February is 1 March.
  expect([returnFrom('2026-12-31', 1), returnFrom('2028-02-28', 2), returnFrom('2026-03-02', 0)]).toEqual([
    '2027-01-01',
    '2028-03-01',
    '2026-03-02',
  ]);
});

test('nobody leaves before today', () => {
  // Months count from 0: this is 2 March, 5:30. Midnight of that day is earlier, yet gives the
  // same day.
  const now = new Date(2026, 2, 2, 5, 30).getTime();
  const days = [new Date(2026, 2, 1, 23), new Date(2026, 2, 2), new Date(2026, 2, 3)];
  expect(days.map((day) => departureOn(day, now))).toEqual(['2026-03-02', '2026-03-02', '2026-03-03']);
});

test('a request goes up with everything, in order; a note that was taken back is an empty one', () => {
  // Compared as JSON text, so the order of the fields counts too.
  expect(JSON.stringify(toPermitRequest(all, employee))).toBe(
    '{"nrp":"12345","appr_group":4,"jenis_izin":11,"jml_hari":"3","berangkat":"2026-12-31","kembali":"2027-01-03","catatan":""}',
  );
  for (const missing of ['kind', 'jml_hari', 'awalIzin', 'catatan'] as const)
    expect(toPermitRequest({ ...all, [missing]: undefined }, employee), missing).toBeUndefined();
});
