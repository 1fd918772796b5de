/*
 * Checks the text colour chosen for typical status words.
 */
import { expect, test } from '@playwright/test';
import { tailwindColors } from '@/theme/tailwindColors';
import { getStatusStyle } from './claimStatus';

// Some fit two patterns: "Denied, waiting for receipt" has to stay red, so the order of the
// patterns matters.
for (const [status, color] of [
  ['APPROVED by HR', 'green700'],
  ['Unconfirmed', 'green700'],
  ['Rejected', 'red700'],
  ['Denied, waiting for receipt', 'red700'],
  ['Waiting for HR', 'yellow700'],
  ['Diproses', 'blue700'],
] as const)
  test(`the badge of "${status}" is ${color}`, () => expect(getStatusStyle(status)?.color).toBe(tailwindColors[color]));
