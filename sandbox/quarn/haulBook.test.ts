/*
 * Holds several reports of trips against the one list that haulsOn gives, and checks that this
 * list could happen in a real mine. The first test fixes the clock, counts loads per hour of the
 * mine's day and compares each report with those counts. The second follows each truck from load
 * to load, then compares loaders' readiness with their lost minutes.
 */
import { expect, test } from '@playwright/test';
import { dayBefore } from '../../src/utils/date';
import { comparedCycles, loaderCycles, truckCycles, trucksInBound } from './cycleReports';
import { haulsOn } from './haulBook';
import { clockHour, loaders, mineBook, sumOf } from './mineBook';
import { deviceReport } from './mineReports';

const date = '2026-03-02';

// The mine's day begins at six: 01:20 on the next date makes 20 begun hours, 05:30 on the date
// itself none, and days later the count stops at 24.
for (const [clock, begun] of [
  ['2026-03-05T05:30', 24],
  ['2026-03-03T01:20', 20],
  ['2026-03-02T05:30', 0],
] as const) {
  test(`all reports tell the same trips of the ${begun} hours that have begun`, () => {
    const book = mineBook(() => new Date(clock));
    const hauls = haulsOn(book, date);
    const dugBy = loaders.map((loader) => sumOf(book.hoursOf(loader, date), ({ production }) => production));
    // What is left of an hour counts towards the next load, so only a loader's total is rounded
    // down: 100 bcm make two loads, and 16 are in no trip yet.
    expect(hauls).toHaveLength(sumOf(dugBy, (bcm) => Math.floor(bcm / 42)));

    const countedOn = (day: string) => comparedCycles(book, day).flatMap(({ data: [device] }) => device?.data ?? []);
    const byHour = Array.from({ length: begun }, (_, hour) => hauls.filter((haul) => haul.hour === hour).length);
    const hours = byHour.map((_, hour) => clockHour(hour));
    const [trucks, loading, counted] = [truckCycles(book, date), loaderCycles(book, date), countedOn(date)];
    expect(hours.map((_, place) => sumOf(trucks, ({ timeData }) => timeData[place]?.cycle ?? 0))).toEqual(byHour);
    expect(hours.map((_, place) => sumOf(loading, ({ data }) => data[place]?.cycle ?? 0))).toEqual(byHour);
    expect(hours.map((hour) => counted.filter(({ dateTime }) => dateTime.slice(11, 13) === hour).length)).toEqual(
      byHour,
    );

    // The payload report runs from midnight to midnight, so it takes the night's end from the day
    // before and leaves out this day's trips after midnight.
    const onThisDate = [...countedOn(dayBefore(date)), ...counted].filter(({ dateTime }) => dateTime.startsWith(date));
    expect(deviceReport(book, 'payloads', date, date).total).toBe(onThisDate.length);
  });
}

test('a truck is at one place at a time, and a loader is ready but for what it has lost', () => {
  const book = mineBook(() => new Date('2026-03-05T05:30'));
  for (const hauls of Map.groupBy(haulsOn(book, date), ({ truck }) => truck).values())
    for (const [place, { arrival, frontOut, dumping }] of hauls.entries()) {
      // A truck's hauls stay in order of time within its group; the first is compared with
      // midnight, as nothing precedes it.
      expect(arrival).toBeGreaterThan(hauls[place - 1]?.dumping ?? 0);
      expect(frontOut).toBeGreaterThan(arrival);
      expect(dumping).toBeGreaterThan(frontOut);
    }
  for (const { name, data } of [1, 2].flatMap((shift) => trucksInBound(book, date, shift))) {
    const loader = loaders.find(({ cn }) => cn === name);
    const lost = data.map(({ hour }) => loader && book.hoursOf(loader, date).find(({ time }) => time === hour)?.lost);
    expect(data.map(({ rawData }) => rawData.filter(({ status }) => status !== 'READY').length)).toEqual(lost);
  }
});
