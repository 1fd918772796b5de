/*
 * Checks the wording helpers against a table of finished texts. The helpers run while the table is
 * built, so one that throws stops the file before its tests are registered; the tests themselves
 * just compare strings.
 */
import { expect, test } from '@playwright/test';
import {
  eligibilityBadge,
  formatAuditDate,
  formatNumber,
  getInitials,
  gradeOf,
  periodOf,
  sectionOf,
} from './auditTexts';

// Most rows pin an edge: 7.5 without decimals rounds up to "8", the string '87' is no number and
// gives "-", and "'Abdul (Dul)" loses its signs before the first letters are taken, hence "AD".
for (const [what, text, expected] of [
  ['a period', periodOf({ semester: '2', year: '2025' }), 'Semester 2 • 2025'],
  ['a semester in its own words', periodOf({ semester: 'SEMESTER ganjil', year: '' }), 'SEMESTER ganjil'],
  ['a year alone', periodOf({ semester: '', year: '2025' }), '2025'],
  ['an unknown period', periodOf({ semester: '', year: '' }), ''],
  ['the day of an audit', formatAuditDate('2025-08-05T02:15:00Z'), 'Sel, 5 Agu 2025'],
  ['an audit without a day', formatAuditDate(''), 'Belum diaudit'],
  ['two names', getInitials(' siti  nur aini'), 'SN'],
  ['names with signs', getInitials("'Abdul (Dul)"), 'AD'],
  ['a name of signs', getInitials('- ?'), '?'],
  ['a whole percentage', formatNumber(87, '%', 1), '87.0%'],
  ['half an hour', formatNumber(7.5), '8'],
  ['no number', formatNumber('87', '%', 1), '-'],
  ['a grade', gradeOf({ code: '1E', name: 'Mekanik Muda' }), '1E — Mekanik Muda'],
  ['a grade without a code', gradeOf({ code: '', name: 'Mekanik Muda' }), '-'],
  ['a section', sectionOf({ name: '', code: 'PLT', type: 'Track' }), 'PLT (Track)'],
  ["a section's type alone", sectionOf({ name: '', code: '', type: 'Track' }), 'Track'],
  ['small letters', eligibilityBadge('not_eligible').label, 'Not Eligible'],
  ['an unknown eligibility', eligibilityBadge('PENDING').label, '-'],
] as const)
  test(`${what} reads "${expected}"`, () => expect(text).toBe(expected));
