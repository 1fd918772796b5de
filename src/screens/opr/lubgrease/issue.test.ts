/*
 * Checks how an issue is written in the tables, and when it may be confirmed and sent. The second
 * half starts from one complete issue and changes one part at a time, comparing `isFilled` with
 * `toTransaction`, which is the stricter of the two.
 */
import { expect, test } from '@playwright/test';
import type { ServerOption } from '@/utils/serverOption';
import { describeDay, describeTime, describeVolume, type IssueEntries, isFilled, toTransaction } from './issue';

// The last three values are the expected day, time and volume. The time is cut out by position, so
// a "T" in the middle does no harm and no time zone is applied. 1200.25 is a tie that `toFixed`
// rounds up to 1200.3.
for (const [tanggal, created_date, qty, ...texts] of [
  ['2026-03-05', '2026-03-05 07:08:09', 2, '05/03', '07:08:09', '2.0'],
  ['2026-12-31 23:30:00', '2026-12-31T23:30:00.000Z', '1200.25', '31/12', '23:30:00', '1200.3'],
  ['kemarin', '2026-03-05', 'dua', '-', '-', '-'],
  ['', null, null, '-', '-', '-'],
  [undefined, undefined, undefined, '-', '-', '-'],
] as const)
  test(`${qty} issued on ${tanggal}, booked ${created_date}`, () => {
    const issue = { tanggal, created_date, qty };
    expect([describeDay, describeTime, describeVolume].map((describe) => describe(issue))).toEqual(texts);
  });

const option = (code: unknown): ServerOption => ({ id: 0, code, name: String(code), record: {} });
const choices = {
  unit: option('EX2041'),
  type: option(301),
  component: option(61),
  position: option('LH'),
  status: option('T'),
  location: option(41),
};

const entries: IssueEntries = { choices, reading: { hm: 500, lastHm: 500 }, volume: '12.5' };
/**
 * The spaces at the end are meant to go out too: trimming serves only to detect an empty storage.
 */
const storage = 'LT6001  ';

test('an issue goes out with codes as they came, and with the last reading untouched', () => {
  // Comparing the JSON text also catches a number turned into a string: 500 stays a number, "12.5"
  // a string.
  expect(JSON.stringify(toTransaction(entries, '52066', storage))).toBe(
    '{"nrp":"52066","hm":500,"qty":"12.5","storage":"LT6001  ","unit":"EX2041","loc":41,"type":301,"component":61,' +
      '"position":"LH","status":"T"}',
  );
});

// The flags say whether the issue is offered for confirmation and whether it is sent. From 500, a
// reading of 510 is just within `MOST`, while 510.1 and 499.9 fall outside. A missing position is
// noticed only on sending.
for (const [name, change, isOffered, isSent] of [
  ['500', { reading: { hm: '500', lastHm: 500 } }, true, true],
  ['510', { reading: { hm: '510', lastHm: '500' } }, true, true],
  ['510.1', { reading: { hm: '510.1', lastHm: 500 } }, true, false],
  ['499.9', { reading: { hm: '499.9', lastHm: 500 } }, true, false],
  ['an emptied reading', { reading: { hm: '', lastHm: 500 } }, true, false],
  ['no position', { choices: { ...choices, position: undefined } }, true, false],
  ['no location', { choices: { ...choices, location: undefined } }, false, false],
  ['no reading', { reading: undefined }, false, false],
  ['no quantity', { volume: undefined }, false, false],
] as const)
  test(`with ${name} an issue is ${isSent ? 'sent' : isOffered ? 'refused' : 'incomplete'}`, () => {
    const changed = { ...entries, ...change };
    expect([isFilled(changed), toTransaction(changed, '52066', storage) !== undefined]).toEqual([isOffered, isSent]);
  });

test('an issue comes from a storage', () => expect(toTransaction(entries, '52066', ' ')).toBeUndefined());
