/*
 * Runs `toText` over a table of inputs and expected texts, with one Playwright test for each pair,
 * named after both values as JSON.
 */
import { expect, test } from '@playwright/test';
import { toText } from './toText';

const licence = { jenis: 'B2 Umum', nomor: 640712345678 };
const cases: [unknown, string][] = [
  ['2026-11-30', '2026-11-30'],
  [0, '0'],
  [null, ''],
  [undefined, ''],
  [licence, 'B2 Umum 640712345678'],
  [[licence, { jenis: 'A', nomor: null }], 'B2 Umum 640712345678\nA'],
  [[], ''],
];

for (const [value, text] of cases)
  test(`${JSON.stringify(value)} reads ${JSON.stringify(text)}`, () => expect(toText(value)).toBe(text));
