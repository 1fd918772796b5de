/*
 * Checks which typed temperatures are refused, with values on and just outside both limits.
 */
import { expect, test } from '@playwright/test';
import { isOddTemperature } from './declaration';

// Both limits are themselves taken: 31.9 is below 32, but 32 isn't.
for (const [suhuBadan, isOdd] of [
  [undefined, true],
  ['', true],
  ['31.9', true],
  ['32', false],
  ['42', false],
  ['42.1', true],
  ['36,5', false],
] as const)
  test(`a temperature of "${suhuBadan}" is ${isOdd ? 'odd' : 'taken'}`, () =>
    expect(isOddTemperature(suhuBadan)).toBe(isOdd));
