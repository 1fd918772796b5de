/*
 * Checks how units are coloured, counted and ordered, and how the online share is rounded. The
 * units are sent through toDevices first, so a field left out here reaches the board as "" or NaN,
 * as it would from a reply.
 */
import { expect, test } from '@playwright/test';
import { countTiles, onlineShare, toTiles } from './board';
import { toDevices } from './devices';

const tilesOf = (...units: object[]) => toTiles(toDevices({ data: units }));

const unitOf = (installed?: number, live_location?: string, production?: string, unitStatus = 'Ready') => ({
  installed,
  unitStatus,
  dataStatus: { live_location, production },
});

// The third value is the count of countTiles that the unit must raise, alone among the states;
// green and blue units have none. Breakdown is asked first, so it wins over a missing device.
for (const [unit, color, counted] of [
  [unitOf(0, 'online', 'online', 'Breakdown'), 'grey', 'down'],
  [unitOf(0, 'online', 'online'), '#a5b1c2', 'notInstalled'],
  [unitOf(1, 'offline', 'online'), 'red', 'offline'],
  [unitOf(undefined, 'offline', 'online'), 'green', undefined],
  [unitOf(undefined, 'offline', 'offline'), '#a5b1c2', 'notInstalled'],
  [unitOf(1, 'online', 'offline'), '#00b894', 'online'],
  [unitOf(1, '', 'online'), 'blue', undefined],
  [unitOf(), '#a5b1c2', 'notInstalled'],
] as const)
  test(`${JSON.stringify(unit)} is ${color}`, () => {
    const tiles = tilesOf(unit);
    expect(tiles[0]?.color).toBe(color);
    const { population, installed, ...states } = countTiles(tiles);
    expect([population, installed]).toEqual([1, unit.installed ?? 0]);
    expect(Object.entries(states).flatMap(([name, count]) => (count ? name : []))).toEqual(counted ? [counted] : []);
  });

test('units with a device come first, the silent ones before the others, and else as they were sent', () => {
  const tiles = tilesOf(
    { codeName: 'a', ...unitOf(0, 'offline') },
    { codeName: 'b', ...unitOf(1, 'online') },
    { codeName: 'c', ...unitOf() },
    { codeName: 'd', ...unitOf(1, 'offline') },
    { codeName: 'e', ...unitOf(1) },
    { codeName: 'f', ...unitOf(1, 'online') },
  );
  // b, d, e and f have a device. Of these d is offline, e has "" which sorts before "online", and
  // b and f tie and keep their order. Of the rest, a is offline and precedes c.
  expect(tiles.map(({ codeName }) => codeName).join('')).toBe('debfac');
});

// Halves round up: 1 of 200 is 0.5 and gives 1. Without devices the share is 0 instead of a
// division by 0.
for (const [online, installed, share] of [
  [9, 10, 90],
  [2, 3, 67],
  [23, 40, 58],
  [1, 200, 1],
  [0, 4, 0],
  [0, 0, 0],
] as const)
  test(`${online} of ${installed} online are ${share} percent`, () =>
    expect(onlineShare({ population: 0, offline: 0, down: 0, notInstalled: 0, online, installed })).toBe(share));
