/*
 * Checks the plain functions of report.ts: when a report may be sent, what is sent, where a choice
 * lands and how a person is split into two lines.
 */
import { expect, test } from '@playwright/test';
import { canSend, fillRow, newReport, type Report, toPersonLines, toSubmission } from './report';

/**
 * Just passes canSend, as both texts have exactly 6 characters; the cases below take one away.
 * Months count from 0 in Date, so 2 is March.
 */
const complete: Report = {
  ...newReport(new Date(2024, 2, 7, 8, 5)),
  jenis_kejadian: 'Kebakaran',
  uraian: 'Mesin.',
  korban: ['', 'Budi'],
  detail_tempat_kejadian: 'Bay 10',
};

test('a report needs its kind, somebody involved, and two texts', () => {
  const cases: [Partial<Report>, boolean][] = [
    [{}, true],
    [{ jenis_kejadian: '' }, false],
    [{ korban: ['', ''] }, false],
    [{ uraian: 'Mesin' }, false],
    [{ detail_tempat_kejadian: 'Bay 1' }, false],
  ];
  for (const [change, expected] of cases)
    expect(canSend({ ...complete, ...change }), JSON.stringify(change)).toBe(expected);
});

test('what was left open is sent as nothing', () => {
  const { tempat_kejadian, tanggal, korban, unit } = toSubmission(complete, '12345', 'VUK');
  expect([tempat_kejadian, tanggal, korban, unit]).toEqual(['Bay 10 - ', '2024-03-07 08:05', ['Budi'], []]);
});

test('a choice replaces that of its row, or fills the first empty one', () => {
  // Row 2 is empty, so the choice goes up to row 0, the first empty one.
  expect(fillRow(['', '', ''], 2, 'Budi')).toEqual(['Budi', '', '']);
  // Row 0 is filled and keeps its place, even if the name is then there twice.
  expect(fillRow(['Budi', 'Agus', ''], 0, 'Agus')).toEqual(['Agus', 'Agus', '']);
});

test('people are listed by their name', () => {
  const cases = [
    ['12345 - BUDI SANTOSO - OPERATOR - A', 'BUDI SANTOSO', '12345 - OPERATOR'],
    ['12345-BUDI', 'BUDI', '12345 - '],
    ['BUDI', 'BUDI', 'BUDI - '],
    ['12345 -  - OPERATOR', '12345 -  - OPERATOR', '12345 - OPERATOR'],
  ] as const;
  for (const [nama, primary, secondary] of cases) expect(toPersonLines(nama)).toEqual({ primary, secondary });
});
