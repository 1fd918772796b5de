/*
 * Checks when a ticket is complete, which obstacle is reported first and what is left out of the
 * request. The cases build on shared texts, a department and a picture, adding only what each one
 * needs.
 */
import { expect, test } from '@playwright/test';
import { type Entries, findObstacle, isComplete, toTicket } from './ticket';

const department = { id: 'd1', name: 'HCGA', costCenterCode: '' };
const picture = { uri: 'blob:1', name: 'layar.png', type: 'image/png' };
/**
 * The blanks around both texts show that filled-in text counts as present even when padded.
 */
const texts = { title: ' Cuti ', description: ' Terlambat\n' };

test('a ticket can go out once all that it needs is there', () => {
  // The first case has a department but no answer about the picture, so neither type can go out.
  // The second lacks only the department, which stops an issue but not a suggestion.
  const cases: [Entries, suggestion: boolean, issue: boolean][] = [
    [{ ...texts, department }, false, false],
    [{ ...texts, hasPicture: false }, true, false],
    [{ ...texts, department, hasPicture: false }, true, true],
    [{ ...texts, department, hasPicture: true }, false, false],
    [{ ...texts, department, hasPicture: true, picture }, true, true],
    [{ ...texts, department, hasPicture: false, title: ' ' }, false, false],
    [{ ...texts, department, hasPicture: false, description: '\n' }, false, false],
  ];
  for (const [entries, suggestion, issue] of cases)
    expect([isComplete('SUGGESTION', entries), isComplete('ISSUE', entries)]).toEqual([suggestion, issue]);
});

test('the first thing that is missing is told: the department, the employee number, the picture', () => {
  const titleOf = (...from: Parameters<typeof findObstacle>) => findObstacle(...from)?.[0];
  // Department and picture are both missing, so with an empty number the order of the checks
  // decides which title appears.
  const entries = { ...texts, hasPicture: true };
  expect(titleOf('ISSUE', entries, '')).toBe('Departemen wajib diisi');
  expect(titleOf('SUGGESTION', entries, '')).toBe('Data pengguna tidak ditemukan');
  expect(titleOf('ISSUE', { ...entries, department }, '12345')).toBe('Lampiran belum dipilih');
  expect(titleOf('ISSUE', { ...entries, department, picture }, '12345')).toBeUndefined();
});

test('a picture that arrives after "Tidak" stays on the phone', () => {
  expect(toTicket('SUGGESTION', { ...texts, hasPicture: false, picture }).attachment).toBeUndefined();
});
