/*
 * Checks how statuses become colours and how amounts read, with one test for each row of two
 * tables.
 */
import { expect, test } from '@playwright/test';
import { formatCurrencyOrText } from '@/utils/rupiah';
import { correctionText, statusColor, tones } from './tripDetail';

// 'Approved, then rejected' fits the green and the red rule, so it pins down their order. 'Draft'
// and '' fit none and get the blue fallback.
for (const [status, tone] of [
  ['Complete', 'green'],
  ['Approved, then rejected', 'green'],
  ['IN PROGRESS', 'yellow'],
  ['Waiting for cancellation', 'yellow'],
  ['Rejected', 'red'],
  ['canceled', 'red'],
  ['Draft', 'blue'],
  ['', 'blue'],
] as const)
  test(`"${status}" is ${tone}`, () => expect(statusColor(status)).toBe(tones[tone]));

// The number 0 is falsy and reads as no correction, but the string '0' is truthy and reads "Rp 0".
for (const [amount, budget, correction] of [
  [1_500_000.5, 'Rp 1.500.001', 'Rp 1.500.001'],
  ['1500000', 'Rp 1.500.000', 'Rp 1.500.000'],
  ['0', 'Rp 0', 'Rp 0'],
  [0, 'Rp 0', '—'],
  ['', 'Rp 0', '—'],
  [null, '-', '—'],
  ['1.500.000', '1.500.000', '1.500.000'],
] as const)
  test(`${JSON.stringify(amount)} reads "${budget}", as a correction "${correction}"`, () => {
    const read = [formatCurrencyOrText(amount), correctionText(amount)];
    // `\s` matches non-breaking spaces too, so the expected texts can be written with plain ones.
    expect(read.map((text) => text.replace(/\s/g, ' '))).toEqual([budget, correction]);
  });
