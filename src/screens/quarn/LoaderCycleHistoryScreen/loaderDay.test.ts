/*
 * Feeds raw replies through toLoaders and checks what toCells and toVolume make of them, so the
 * reading of the fields is tested along with the drawing. The day starts at 22:00 and runs past
 * midnight, which puts the hour with the trips in the third column. The cases cover missing,
 * unreadable and reversed times, and replies of other shapes.
 */
import { expect, test } from '@playwright/test';
import { toCells, toLoaders, toVolume } from './loaderDay';

/**
 * An hour's column is 1440 / 24 = 60 points wide, so the expected positions can be read as minutes
 * since 22:00.
 */
const look = { width: 1440, height: 60, line: 1 }; // a point a minute

const hoursOf = (...cycleDetails: object[]) => {
  const hours = [{ jam: '22:00' }, { jam: '23:00' }, { jam: '00:00', cycle: '20', payload: 150, cycleDetails }];
  return toLoaders({ data: [{ cn: 'EX2041', data: hours }] })[0]?.data ?? [];
};

for (const [what, frontOutTime, dumpingTime, box] of [
  ['begins with its dumping and is as long as the haul was', '2026-03-03 00:02:00', '2026-03-03 00:10:30', [130.5, 9]],
  ['of the hour before midnight stands there', '2026-03-02 23:50:00', '2026-03-02 23:55:00', [115, 6]],
  ['without a departure is 1 wide', null, '2026-03-03 00:10:00', [130, 1]],
  ['that seems to have left after it had dumped, too', '2026-03-03 00:20:00', '2026-03-03 00:10:00', [130, 1]],
  ['without a dumping is not drawn', '2026-03-03 00:02:00', '', undefined],
  ['with an unreadable dumping, neither', '2026-03-03 00:02:00', 'N/A', undefined],
  ['that knows of no dumping, neither', '2026-03-03 00:02:00', undefined, undefined],
] as const)
  test(`a trip ${what}`, () => {
    // The trips are the last layer that toCells returns and the frames the first, so these tests
    // depend on that order.
    const trips = toCells(hoursOf({ frontOutTime, dumpingTime }), '2026-03-02', look).at(-1);
    expect(trips?.boxes.map(({ x, width }) => [x, width])).toEqual(box ? [box] : []);
  });

test('an hour has a frame that reaches half an hour into its neighbours', () => {
  const [frames] = toCells(hoursOf(), '2026-03-02', look);
  expect(frames?.boxes.map(({ x, width }) => [x, width])).toEqual([
    [-30, 120],
    [30, 120],
    [90, 120],
  ]);
});

// 20 cycles of 150 at a density of 2 make 1,500. A density of 0 counts as unknown, which also
// avoids dividing by it.
test('a volume needs a density', () => {
  const [hour] = hoursOf().slice(-1);
  expect([2, 0, undefined].map((density) => hour && toVolume(hour, density))).toEqual(['1,500', 'N/A', 'N/A']);
});

test('the loaders come alone or as data, and may be missing', () => {
  const list = [{ cn: 'EX2041' }, { cn: 'Unknown Loader', data: {} }];
  const loaders = list.map(({ cn }) => ({ cn, data: [] }));
  expect([list, { data: list }, { data: 'none' }, null].map(toLoaders)).toEqual([loaders, loaders, [], []]);
});
