/*
 * Pins down which report numbers count for a month and which colour a status gets.
 */
import { expect, test } from '@playwright/test';
import { countOfMonth, renderBadgeStatus } from './tar';

test('a report counts for the month in its number', () => {
  // The first three count for March 2026: "3" parses like "03", and a fourth dash does no harm.
  const numbers = ['TAR-069-03-2026', 'TAR-070-3-2026', 'TAR-071-03-2026-B', 'TAR-069-03-2025', 'TAR-069-02-2026'];
  const others = ['TAR-069-III-2026', 'TAR-069-03', 'TAR/069/03/2026', ''];
  const reports = [...numbers, ...others].map((noSurat) => ({ noSurat }));
  // Months start at 0, so 2 is March, here in its last minute.
  expect(countOfMonth(reports, new Date(2026, 2, 31, 23, 59))).toBe(3);
  expect(countOfMonth(reports, new Date(2026, 3, 1))).toBe(0);
});

for (const [status, color] of [
  ['Waiting GL', '#F93232'],
  ['Finished', '#FF9900'], // as it holds "sh"
  ['SH approved', '#FF9900'],
  ['Approved', '#31AA27'],
  ['Rejected', '#FFFFFF'],
  ['', '#FFFFFF'],
])
  test(`the badge of "${status}"`, () => expect(renderBadgeStatus(status).color).toBe(color));
