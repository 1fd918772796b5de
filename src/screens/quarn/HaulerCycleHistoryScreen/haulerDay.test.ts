/*
 * Checks where toTrips puts the trips of a hauler and the lines between them, and how trips are
 * counted. At this width a minute is one point, so the expected numbers can be read off the times.
 */
import { expect, test } from '@playwright/test';
import { countTrips, toHaulers, toTrips } from './haulerDay';

const DAY = '2026-03-02';
const WIDTH = 1440; // a point a minute

/**
 * All trips go into the hour 6, the first one, so the day starts at 06:00 and x is the minutes
 * since then plus 1.
 */
const haulerOf = (...trips: [frontOutTime: string | null, dumpingTime: string | null, payload?: number][]) => {
  const detail = trips.map(([frontOutTime, dumpingTime, payload]) => ({ frontOutTime, dumpingTime, payload }));
  const [hauler] = toHaulers({
    data: [
      {
        name: 'DT4001',
        timeData: [
          { hour: 6, cycle: '3', detail },
          { hour: 7, cycle: 4 },
        ],
      },
    ],
  });
  if (!hauler) throw new Error('no hauler');
  return hauler;
};

const at = (time: string, day = DAY) => `${day} ${time}`;

// Each box is x, width and height. From 06:10:00 to 06:25:30 are 15.5 minutes, plus 1 and rounded
// down 16, and a load of 100 is 50 high. Ten past midnight is 1090 minutes after 06:00, hence
// 1091.
for (const [what, trip, box] of [
  ['is as long as the haul and half as high as the load', [at('06:10:00'), at('06:25:30'), 100], [11, 16, 50]],
  ['without a load counts as 90', [at('06:10:00'), at('06:10:00'), 0], [11, 1, 45]],
  [
    'past midnight stands behind the evening',
    [at('00:10:00', '2026-03-03'), at('00:20:00', '2026-03-03')],
    [1091, 11, 45],
  ],
  ['that was dumped alone stands there', [null, at('06:30:00')], [31, 1, 45]],
  ['that only left, too', [at('06:30:00'), 'N/A'], [31, 1, 45]],
  ['without any time stands at the beginning', [null, null], [1, 1, 45]],
  ['that left before the first hour begins with it', [at('05:50:00'), at('06:05:00')], [1, 6, 45]],
  ['that ended before the first hour is not drawn', [at('05:30:00'), at('05:45:00')], undefined],
] as const)
  test(`a trip ${what}`, () => {
    const [outlines] = toTrips(haulerOf([...trip]), DAY, WIDTH);
    const boxes = outlines?.boxes.map(({ x, width, height }) => [x, width, height]);
    expect(boxes).toEqual(box ? [box] : []);
  });

test('a line leads from each dump to the next departure, but none from the last', () => {
  const hauler = haulerOf([at('06:00:00'), at('06:10:00')], [at('06:20:00'), at('06:40:00')], [at('06:30:00'), null]);
  // The first trip ends at x 12, and its line runs the 10 minutes until 06:20. The third leaves
  // before the second has dumped, and nothing follows the third, so both widths are negative and
  // filtered out.
  const [, ways] = toTrips(hauler, DAY, WIDTH);
  expect(ways?.boxes.map(({ x, width }) => [x, width])).toEqual([[12, 10]]);
  // The sum of the cycles, "3" and 4, whatever number of trips the detail lists.
  expect(countTrips(hauler)).toBe(7);
});
