/*
 * Checks how dates are written for servers and for readers, and how a server's text is read back.
 * The expected values hold where local time is seven hours ahead of universal time. Text that is
 * no date has to end as "", "-", itself or NaN, depending on the function.
 */
import { expect, test } from '@playwright/test';
import {
  _getStartMtd,
  _getStartYtd,
  _getTanggal,
  _stringTimeToDate,
  convertToSimpleDate,
  formatDate,
  formatLongDate,
  formatLongDateTime,
  formatMoment,
  formatTanggal,
  getWaktu,
  readSeconds,
  untilYesterday,
} from './date';
import { readDatesAsPhones } from './phoneDates';

// Called while the file loads, so before any date below is made and before a test body runs.
readDatesAsPhones();

/**
 * Months count from 0. Five past midnight is still 8 January in universal time, so a function that
 * left local time would show the wrong day.
 */
const earlyOn9January = new Date(2025, 0, 9, 0, 5);

test('dates are local and two-digit', () => {
  expect(_getTanggal(earlyOn9January)).toBe('2025-01-09');
  expect(_getStartMtd(new Date(2025, 11, 31))).toBe('2025-12-01');
  expect(_getStartYtd(new Date(2025, 11, 31))).toBe('2025-01-01');
  expect(convertToSimpleDate(earlyOn9January.getTime())).toBe('2025-01-09');
  expect(getWaktu(earlyOn9January)).toBe('00:05');
  expect(getWaktu(_stringTimeToDate('07:05:30'))).toBe('07:05');
});

// null and "" become NaN inside `formatDate`, while "0000-00-00" is refused by `parseDate` because
// its month is below 1.
for (const [value, text] of [
  ['2025-03-05', '05 Mar 2025'],
  [new Date(2025, 2, 25), '25 Mar 2025'],
  [null, ''],
  ['', ''],
  ['tidak ada', ''],
  ['0000-00-00', ''],
] as const)
  test(`formatDate of ${value} gives "${text}"`, () => expect(formatDate(value)).toBe(text));

test('Indonesian dates have a long and a short form', () => {
  expect(formatTanggal('2025-02-03')).toBe('Senin, 3 Feb 2025');
  expect(formatTanggal('2025-08-01', true)).toBe("Jum 1 Agu '25");
  expect(formatTanggal('besok')).toBe('besok');
  expect(formatTanggal('0000-00-00')).toBe('0000-00-00');
});

test('a moment names its local day in full, in short, and with its time', () => {
  // 20:00 in universal time is 03:00 on the next local day, hence the 5th.
  expect(formatLongDate('2025-08-04T20:00:00Z')).toBe('Selasa, 5 Agustus 2025');
  expect(formatLongDate('2025-08-05', 3)).toBe('Sel, 5 Agu 2025');
  expect(formatLongDateTime('2025-08-05T00:05:00.000Z')).toBe('Selasa, 5 Agustus 2025, 07:05');
  expect(formatLongDateTime('besok')).toBe('-');
  expect(formatMoment('2025-08-07T02:05:00Z')).toBe('7 Agu 09:05');
  // Without a zone the text is already local, so 09:05 stays 09:05.
  expect(formatMoment('2025-08-07 09:05:00', true)).toBe('7 Agu 2025 09:05');
  expect(formatMoment('')).toBe('-');
});

// An offset in the text wins over the local zone: 05:07:30 less 8 hours is 21:07:30 on the day
// before. Fractions of a second are dropped. An empty moment parses to NaN, which `toBe` holds
// equal to NaN.
for (const [text, moment] of [
  ['2026-03-02 05:07:30', '2026-03-01T22:07:30Z'],
  [' 2026-03-02T5:07', '2026-03-01T22:07:00Z'],
  ['2026-03-02', '2026-03-01T17:00:00Z'],
  ['2026-03-02T05:07:30.250Z', '2026-03-02T05:07:30Z'],
  ['2026-03-02 05:07:30+0800', '2026-03-01T21:07:30Z'],
  ['2026-03-02 25:00', ''],
  ['2026-13-01', ''],
  ['0000-00-00 00:00:00', ''],
  ['N/A', ''],
] as const)
  test(`"${text}" is read as ${moment || 'no moment'}`, () =>
    expect(readSeconds(text)).toBe(Date.parse(moment) / 1000));

// The start is taken from yesterday, not from today. On 1 March the month therefore begins on 1
// February, and on 1 January the year is the one before.
for (const [today, month, year, end] of [
  ['2026-03-15', '2026-03-01', '2026-01-01', '2026-03-14'],
  ['2026-03-01', '2026-02-01', '2026-01-01', '2026-02-28'],
  ['2026-01-01', '2025-12-01', '2025-01-01', '2025-12-31'],
] as const)
  test(`on ${today}, what ends yesterday begins on ${month} or ${year}`, () => {
    const now = new Date(`${today}T05:30`);
    expect(untilYesterday(_getStartMtd, now)).toEqual({ start: month, end });
    expect(untilYesterday(_getStartYtd, now)).toEqual({ start: year, end });
  });
