/*
 * Pins the rules of stopping at their edges: how a countdown rounds, when a unit counts
 * kilometres, and which entries may be sent. Each table row becomes a test of its own.
 */
import { expect, test } from '@playwright/test';
import { readDatesAsPhones } from '@/utils/phoneDates';
import { canStop, countdownTo, meterLabels } from './stopRules';

readDatesAsPhones();

const now = Date.parse('2026-03-02T00:00Z');

// Counted from midnight on 2 March, noon is 0.5 days and rounds to 1, while 11:59 falls short and
// gives 0; the day before mirrors this.
for (const [date, countdown] of [
  ['2026-04-01T01:00Z', '30 hari'],
  ['2026-03-02T12:00Z', '1 hari'],
  ['2026-03-02T11:59Z', '0 hari'],
  ['2026-03-01T12:01Z', '0 hari'],
  ['2026-03-01T12:00Z', '-1 hari'],
  ['2026-02-28', '-2 hari'],
  ['0000-00-00', '-'],
  ['', '-'],
  [null, '-'],
] as const)
  test(`${date} is ${countdown} away`, () => expect(countdownTo(date, now)).toBe(countdown));

for (const [max_running, start] of [
  [24, 'HOURMETER START : '],
  ['24.5', 'KILOMETER START :'],
  [null, 'HOURMETER START : '],
] as const)
  test(`a unit that may advance ${max_running} reads "${start}"`, () =>
    expect(meterLabels({ max_running: max_running as number }).start).toBe(start));

// 1000 + 12 lets 1012 through, both ends included; null sets no upper end, and a single space
// counts as a place.
for (const [hmStop, lokasi, max_running, isFine] of [
  ['1000', 'Pit Stop 2', 12, true],
  ['1012', 'Pit Stop 2', 12, true],
  ['999.9', 'Pit Stop 2', 12, false],
  ['1012.1', 'Pit Stop 2', 12, false],
  ['99999', 'Pit Stop 2', null, true],
  ['', 'Pit Stop 2', 12, false],
  ['1005', '', 12, false],
  ['1005', ' ', 12, true],
] as const)
  test(`a stop at "${hmStop}" of 1000 + ${max_running}, parked at "${lokasi}", is ${isFine ? 'sent' : 'refused'}`, () =>
    expect(canStop(hmStop, lokasi, { hmStart: '1000', max_running })).toBe(isFine));
