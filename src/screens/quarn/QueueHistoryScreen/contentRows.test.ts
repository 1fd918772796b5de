/*
 * Checks how the regions, their answers and a grouping become the rows of a page. One set of
 * answers, with an unanswered, a failed, an empty and two filled regions, is read in both
 * groupings as short texts; a second case looks at the keys alone.
 */
import { expect, test } from '@playwright/test';
import { type Grouping, type RegionAnswer, toContentRows } from './contentRows';

const loader = (name: string, region: string, pengawas = '') => ({ name, region, pengawas, data: [] });

/**
 * PIT 7 has no answer here, so it alone is loading. EX4 came with SOUTH but names NORTH, which
 * brings it into that group ahead of EX1.
 */
const answers: RegionAnswer[] = [
  { region: 'SOUTH', records: [loader('EX3', 'SOUTH', 'WAWAN'), loader('EX4', 'NORTH')] },
  { region: 'EAST' },
  { region: 'WEST', records: [] },
  { region: 'NORTH', records: [loader('EX1', 'NORTH', 'WAWAN')] },
];

const read = (grouping: Grouping) =>
  toContentRows(['NORTH', 'EAST', 'PIT 7', 'SOUTH', 'WEST'], answers, grouping).map((row) => {
    if (row.type === 'loader') return row.loader.name;
    if (row.type === 'summary') return `summary of ${row.loaders.length}`;
    return row.type === 'title' ? row.title : `${row.type} ${row.region}`;
  });

test('loaders stand in the order of their arrival, by the region or the leader that they name themselves', () => {
  expect(read('region')).toEqual([
    'loading PIT 7',
    ...['REGION SOUTH', 'EX3', 'summary of 1'],
    ...['REGION NORTH', 'EX4', 'EX1', 'summary of 2'],
    'failed EAST',
  ]);
  expect(read('pengawas')).toEqual([
    'loading PIT 7',
    ...['GL: WAWAN', 'EX3', 'EX1', 'summary of 2'],
    ...['GL: ', 'EX4', 'summary of 1'],
    'failed EAST',
  ]);
});

test('each row has a key of its own, whatever the regions are called', () => {
  // The second loader of PIT gets "1 REGION PIT" and the one of PIT 1 "0 REGION PIT 1": with the
  // place in front, they stay apart.
  const records = ['PIT', 'PIT', 'PIT 1'].map((region) => loader('EX1', region));
  const keys = toContentRows(['PIT'], [{ region: 'PIT', records }], 'region').map(({ key }) => key);
  expect(new Set(keys).size).toBe(keys.length);
});
