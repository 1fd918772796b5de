/*
 * Takes each typed text through both steps: what the field keeps, then what is sent of it.
 */
import { expect, test } from '@playwright/test';
import { sanitizeHm, toReading } from './sanitizeHm';

// Without a third text, the reading is sent as kept; only "123." still loses its point.
for (const [typed, kept, sent = kept] of [
  ['', ''],
  ['123.5', '123.5'],
  ['123,5', '123.5'],
  ['123.', '123.', '123'],
  ['1.2.3,4', '1.234'],
  ['..5', '5'],
  ['-18 250,4 HM', '18250.4'],
] satisfies [string, string, string?][])
  test(`"${typed}" becomes "${kept}" and is sent as "${sent}"`, () => {
    expect(sanitizeHm(typed)).toBe(kept);
    expect(toReading(kept)).toBe(sent);
  });
