/*
 * Checks the wheel's arithmetic as plain functions, with no page opened. Two tables cover the
 * order of the sites with the starting turn, and the springing to a slice; each row becomes a test
 * of its own. A last test pins down where slices and their names lie.
 */
import { expect, test } from '@playwright/test';
import type { SiteRecord } from '@/config/site';
import { segmentInFront, snap, startTurn, toSegments, toWheelList } from './geometry';

const toSites = (codes: string): SiteRecord[] => [...codes].map((name) => ({ name }));
const codesOf = (sites: SiteRecord[]) => sites.map(({ name }) => name).join('');

// In the first row L is taken out and put back at floor(11 / 2) = 5. Doubled, the list has 24
// slices of 15 degrees, so the middle of slice 5 is -180 + 5.5 × 15 = -97.5 and the turn is 97.5.
for (const [codes, defaultSite, list, turn, inFront] of [
  ['ABCDEFGHIJKL', 'L', 'ABCDELFGHIJKABCDELFGHIJK', 97.5, 'L'],
  ['ABCD', 'A', 'BACDBACD', 112.5, 'A'],
  ['ABC', 'X', 'ABCABC', 0, 'A'],
  ['ABC', undefined, 'ABCABC', 0, 'A'],
  ['A', 'A', 'AA', 90, 'A'],
  ['', 'A', '', 0, undefined],
] as const)
  test(`a wheel of "${codes}" that starts with ${defaultSite}`, () => {
    const wheelList = toWheelList(toSites(codes), defaultSite);
    expect(codesOf(wheelList)).toBe(list);
    expect(startTurn(wheelList, defaultSite)).toBe(turn);
    expect(wheelList[segmentInFront(turn, wheelList.length)]?.name).toBe(inFront);
  });

// Slice 5 of 24 is in front for turns between 90 and 105, hence the pair around 105. The rows with
// whole turns added check that snapping keeps them instead of spinning back.
for (const [rotation, count, index, snapped] of [
  [97.5, 24, 5, 97.5],
  [104.9, 24, 5, 97.5],
  [105.1, 24, 4, 112.5],
  [97.5 + 5 * 360, 24, 5, 97.5 + 5 * 360],
  [-262.5 - 720, 24, 5, -262.5 - 720],
  [180, 24, 23, 187.5], // exactly half a turn is the end of the last slice
  [-180, 24, 23, -172.5],
  [10, 2, 0, 90],
  [-10, 2, 1, -90],
] as const)
  test(`a disc of ${count} slices turned by ${rotation} springs to slice ${index}`, () => {
    expect(segmentInFront(rotation, count)).toBe(index);
    expect(snap(rotation, count)).toBeCloseTo(snapped, 9);
  });

test('slices follow each other clockwise around the disc', () => {
  const [first, second] = toSegments(toSites('ABCD'), 100);
  expect(first).toMatchObject({ textAngle: -135, color: '#dcdde1' });
  expect(first?.textX).toBeCloseTo(100 - 75 * Math.SQRT1_2, 9);
  expect(first?.textY).toBeCloseTo(100 - 75 * Math.SQRT1_2, 9);
  // The start point is matched loosely because the sine of -180 degrees isn't exactly 0 in
  // floating point.
  expect(first?.d).toMatch(/^M100,100L0,\S+A100,100,0,0,1,100,0Z$/);
  expect(second).toMatchObject({ textAngle: -45, color: '#f5f6fa' });
});
