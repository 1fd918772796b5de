/*
 * Checks the text and the shade that an offline device gets for its age, measured against a fixed
 * clock.
 */
import { expect, test } from '@playwright/test';
import { getDuration, getIconColor } from './age';
import { toTiles } from './board';
import { toDevices } from './devices';

const now = Date.parse('2026-03-02T13:30:00');

// The bounds differ: exactly 1 hour already has the second shade, but exactly 10 hours still the
// third, and one second more the darkest. "N/A" gives NaN, which fails every comparison and so
// ends at the darkest.
for (const [time, duration, shade] of [
  ['2026-03-02 13:29:30', ' (< 1 minute)', '#ffcccc'],
  ['2026-03-02 12:31:00', ' (59 minutes)', '#ffcccc'],
  ['2026-03-02 12:30:00', ' (1 hours)', '#f78fb3'],
  ['2026-03-02T12:29:00', ' (1 hours 1 minutes)', '#f78fb3'],
  ['2026-03-02 8:30:00', ' (5 hours)', '#EA2027'],
  ['2026-03-02 03:30:00', ' (10 hours)', '#EA2027'],
  ['2026-03-02 03:29:59', ' (10 hours)', '#b33939'],
  ['2026-03-01 13:30:00', ' (1 days)', '#b33939'],
  ['2026-02-28 13:25:00', ' (2 days 5 minutes)', '#b33939'],
  ['2026-03-02 13:31:00', '', '#ffcccc'],
  ['N/A', '', '#b33939'],
  ['', '', '#b33939'],
] as const)
  test(`a device that was last heard at "${time}" has the age "${duration}" and is ${shade}`, () => {
    // Installed and offline makes the tile red; with another colour getIconColor would return just
    // that.
    const unit = { installed: 1, dataStatus: { live_location: 'offline' }, lastActiveDate: { live_location: time } };
    const [tile] = toTiles(toDevices({ data: [unit] }));
    expect(getDuration(time, now)).toBe(duration);
    expect(tile && getIconColor(tile, now)).toBe(shade);
  });
