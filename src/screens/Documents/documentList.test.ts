/*
 * Checks the pure functions behind the documents page against a small fixed list: which titles a
 * search with filters lets through, how deadlines read, and what an unknown status shows.
 */
import { expect, test } from '@playwright/test';
import type { SigningDocument } from '@/services/document';
import { readDatesAsPhones } from '@/utils/phoneDates';
import { filterDocuments, formatDeadline, getStatusDisplay, noFilters } from './documentList';

readDatesAsPhones();

/**
 * Filters read the deadline as written. '2024-3-9' has the month '3', not '03', so March leaves it
 * out though 2024 finds it, and an empty deadline passes only without a year or month.
 */
const documents = [
  ['Perjanjian Kerja', 'Kontrak', 'YOUR_TURN', '2024-03-05'],
  ['Serah Terima APD', 'Berita Acara', 'SIGNED', '2023-03-31T17:00:00Z'],
  ['Izin Mess', 'Pernyataan', 'SIGNED', ''],
  ['Cuti Besar', 'Kontrak', 'ARCHIVED', '2024-3-9'],
].map(([title, category, status, deadline]) => ({ title, category, status, deadline }) as SigningDocument);

for (const [search, filters, titles] of [
  ['', {}, 'Perjanjian Kerja, Serah Terima APD, Izin Mess, Cuti Besar'],
  ['KONTRAK', {}, 'Perjanjian Kerja, Cuti Besar'],
  ['apd', {}, 'Serah Terima APD'],
  ['apd ', {}, ''],
  ['', { status: 'SIGNED' }, 'Serah Terima APD, Izin Mess'],
  ['', { month: 'March' }, 'Perjanjian Kerja, Serah Terima APD'],
  ['', { year: '2024' }, 'Perjanjian Kerja, Cuti Besar'],
  ['kerja', { year: '2024', month: 'March', status: 'YOUR_TURN' }, 'Perjanjian Kerja'],
  ['kerja', { year: '2023', month: 'March', status: 'YOUR_TURN' }, ''],
] as const)
  test(`the search "${search}" with ${JSON.stringify(filters)} finds "${titles}"`, () => {
    // Each row names only the filters it sets; `noFilters` fills the others with 'All'.
    const found = filterDocuments(documents, search, { ...noFilters, ...filters });
    expect(found.map(({ title }) => title).join(', ')).toBe(titles);
  });

// Month 13 has the shape of a moment but does not parse, and no month name is found for it, so the
// text comes back whole.
test('a deadline reads as its own day, a moment as the day that it is here, and anything else as it came', () => {
  expect(
    ['2024-03-05', '2023-12-31 23:30:00', '2023-12-31T23:30:00Z', '2024-13-01T00:00:00Z', 'Segera', ''].map(
      formatDeadline,
    ),
  ).toEqual(['5 Mar 2024', '31 Dec 2023', '1 Jan 2024', '2024-13-01T00:00:00Z', 'Segera', '']);
});

test('an unknown status says its own name in blue', () => {
  expect(getStatusDisplay('ARCHIVED')).toEqual({ ...getStatusDisplay('PENDING'), text: 'ARCHIVED' });
});
