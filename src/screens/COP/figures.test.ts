/*
 * Pins the monthly shares, the rounded upgrade text and the remaining percentage with fixed
 * amounts, each table row becoming a test of its own.
 */
import { expect, test } from '@playwright/test';
import { AppExt } from '@/utils/rupiah';
import { estimateOf, remainingOf, upgradeGap, upgradeText } from './figures';
import { MOCK_CARS, MOCK_GRADE_PLAFOND, MOCK_MY_CAR } from './sampleData';

// With a ceiling of 415 million, 480 million over 60 months splits into 415,000,000 / 60 =
// 6,916,667 and 65,000,000 / 60 = 1,083,333, rounded only when formatted.
for (const [price, months, company, employee] of [
  [480_000_000, 60, 'Rp6.916.667', 'Rp1.083.333'],
  [480_000_000, 36, 'Rp11.527.778', 'Rp1.805.556'],
  [415_000_000, 48, 'Rp8.645.833', 'Rp0'],
  [178_000_000, 60, 'Rp2.966.667', 'Rp0'],
  [0, 60, 'Rp0', 'Rp0'],
] as const)
  test(`of ${price} over ${months} months the company pays ${company}, the employee ${employee}`, () => {
    const { angsuranPerusahaan, upgradeKamu } = estimateOf(price, MOCK_GRADE_PLAFOND, months);
    expect([AppExt.toRupiah(angsuranPerusahaan, 'Rp'), AppExt.toRupiah(upgradeKamu, 'Rp')]).toEqual([
      company,
      employee,
    ]);
  });

test('what a car costs beyond the ceiling is told in rounded millions', () => {
  // The two added prices sit on either side of the rounding step: a gap of 499,999 gives 0, one of
  // 500,000 gives 1.
  const prices = [...MOCK_CARS.map(({ otr }) => otr), 178_499_999, 178_500_000];
  const texts = prices.map((price) => upgradeText(upgradeGap(price, 178_000_000)));
  expect(texts.map((text) => text.replace(/^upgrade \+(\d+)jt$/, '$1'))).toEqual('0 84 302 117 202 0 1'.split(' '));
});

// 72 of 60 months would be 120 percent and -3 would be -5, so both are clamped; a missing or zero
// total counts as 1, which avoids dividing by zero.
for (const [monthsRemaining, totalTenorMonths, total, percent] of [
  [42, 60, 60, 70],
  [72, 60, 60, 100],
  [-3, 60, 60, 0],
  [1, 0, 1, 100],
  [0, undefined, 1, 0],
] as const)
  test(`${monthsRemaining} of ${totalTenorMonths} months fill ${percent} percent`, () =>
    expect(remainingOf({ ...MOCK_MY_CAR, monthsRemaining, totalTenorMonths })).toEqual({ total, percent }));
