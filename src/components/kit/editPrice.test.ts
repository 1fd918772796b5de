/*
 * Runs each pair of edited and shown text through `editPrice` and the grouping, then puts the
 * caret back in as "|" to compare both at once.
 */
import { expect, test } from '@playwright/test';
import { groupDigits } from '@/utils/rupiah';
import { editPrice } from './editPrice';

/** "|" is the caret, in the edited text and in what the field then shows. */
for (const [edited, shown] of [
  ['480.000.0005|', '4.800.000.005|'],
  ['4|', '4|'],
  ['41|80.000.000', '4.1|80.000.000'],
  ['1.234|567', '1.234|.567'],
  ['|80.000.000', '|80.000.000'],
  ['|0.500.000', '|500.000'],
  ['|000', '|'],
  ['Rp 262.000.000,-|', '262.000.000|'],
  ['|', '|'],
  ['999.9990|.999.999', '480|.000.000'],
] as const)
  test(`a price edited to ${edited} shows ${shown}`, () => {
    // The earlier price matters only in the last case: 13 digits are too many, so 480000000
    // returns, with the caret before its last six digits.
    const { digits, caret } = editPrice('480000000', edited.replace('|', ''), edited.indexOf('|'));
    const text = groupDigits(digits);
    expect(`${text.slice(0, caret)}|${text.slice(caret)}`).toBe(shown);
  });
