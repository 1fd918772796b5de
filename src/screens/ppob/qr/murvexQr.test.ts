/*
 * Checks both directions of the payment code: what is read from a text, and what is written for an
 * amount.
 */
import { expect, test } from '@playwright/test';
import { parseMurvexQr, toMurvexQr } from './murvexQr.ts';

/**
 * A row without a number expects undefined. Only ":AMT:" ends the number, so ":7" stays part of
 * it, and an amount that isn't all digits refuses the whole code.
 */
const codes: [text: string, nrp?: string, amount?: string][] = [
  ['MURVEX:NRP:18230', '18230'],
  ['  murvex:nrp: 18230 :amt: 025000\n', '18230', '025000'],
  ['MURVEX:NRP:18 230:7', '18 230:7'],
  ['MURVEX:NRP: '],
  ['MURVEX:NRP::AMT:25000'],
  ['MURVEX:NRP:18230:AMT:'],
  ['MURVEX:NRP:18230:AMT:25.000'],
  ['MURVEX:NRP:18230:AMT:-25000'],
  ['MURVEX:NRP:18230:AMT:1:AMT:2'],
  ['https://tarvo.example/MURVEX:NRP:18230'],
  [''],
];

for (const [text, nrp, amount] of codes)
  test(`"${text.trim()}" asks for ${nrp ? `${amount ?? 'any amount'} to ${nrp}` : 'nothing'}`, () =>
    expect(parseMurvexQr(text)).toEqual(nrp && { nrp, amount }));

test('a code asks for an amount only where there is one', () => {
  expect(['', '0', '025000'].map((amount) => toMurvexQr('18230', amount))).toEqual([
    'MURVEX:NRP:18230',
    'MURVEX:NRP:18230',
    'MURVEX:NRP:18230:AMT:025000',
  ]);
});
