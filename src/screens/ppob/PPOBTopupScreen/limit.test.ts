/*
 * Runs `limitOf` and `findMistake` together over a table of usages and amounts, comparing the text
 * of the mistake, or undefined where the topup is allowed.
 */
import { expect, test } from '@playwright/test';
import { findMistake, limitOf } from './limit';

/**
 * 300,000 + 200,000 makes 500,000 used, which leaves 500,000 of the limit.
 */
const usage = { hasLimit: true, monthlyLimit: 1_000_000, balance: 300_000, monthDebit: 200_000 };
/**
 * Here 1,400,000 is used, more than the limit, so what is left is 0 and not -400,000.
 */
const spent = { ...usage, balance: 1_200_000 };

for (const [what, limited, amount, mistake] of [
  ['all that is left', usage, 500_000, undefined],
  [
    'a rupiah more',
    usage,
    500_001,
    'Maksimal topup saat ini Rp500.000. Limit bulanan Rp1.000.000, saldo + penggunaan bulan ini Rp500.000.',
  ],
  [
    'anything where nothing is left',
    spent,
    10_000,
    'Maksimal topup saat ini Rp0. Limit bulanan Rp1.000.000, saldo + penggunaan bulan ini Rp1.400.000.',
  ],
  ['too little', usage, 9999, 'Minimal topup Rp 10.000'],
  [
    'anything with a limit of 0',
    { ...usage, monthlyLimit: 0 },
    10_000,
    'Limit topup belum diatur. Hubungi admin organisasi untuk mengaktifkan.',
  ],
  ['a lot without a limit', { ...usage, hasLimit: false }, 900_000_000, undefined],
  ['a lot with a limit that is not known', { ...usage, monthlyLimit: undefined }, 900_000_000, undefined],
] as const)
  test(`a top-up of ${what} is ${mistake ? 'refused' : 'allowed'}`, () => {
    // Index 1 is the text; the title is not compared.
    expect(findMistake(amount, limitOf(limited))?.[1]).toBe(mistake);
  });
