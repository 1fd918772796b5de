import { expect, test } from '@playwright/test';
import { sanitizeHm } from './sanitizeHm';

for (const [typed, kept] of [
  ['', ''],
  ['123.5', '123.5'],
  ['123,5', '123.5'],
  ['123.', '123.'],
  ['1.2.3,4', '1.234'],
  ['..5', '5'],
  ['-18 250,4 HM', '18250.4'],
] as const)
  test(`"${typed}" becomes "${kept}"`, () => expect(sanitizeHm(typed)).toBe(kept));
