/*
 * Pins down the pure rules behind the transfer form: whom a scanned number means, which scanned
 * amounts are taken over, where the limits of a transfer lie and how a colleague is described.
 */
import { expect, test } from '@playwright/test';
import { askedAmount, findMistake, findRecipient, recipientSubtitle } from './transfer';

test("a scanned number is an employee number first, and somebody's id where nobody has it", () => {
  const colleague = (id: string, nrp: string) => ({ id, nrp, name: '', email: '' });
  // "18230" is the id of the first and the employee number of the second. The wrong one stands in
  // front, so a single search for either would fail here.
  const [other, agus] = [colleague('18230', '40011'), colleague('7', '18230')];
  expect(findRecipient([other, agus], '18230')).toBe(agus);
  expect(findRecipient([other, agus], '7')).toBe(agus);
  expect(findRecipient([other, agus], '1823')).toBeUndefined();
});

// 500 is accepted although it is below the minimum: `askedAmount` looks at the form of the text,
// and `findMistake` at the size.
for (const [scanned, asked] of [
  [undefined, undefined],
  ['', undefined],
  ['0', undefined],
  ['25.000', undefined],
  ['25000', '25000'],
  ['500', '500'],
  ['00', '00'],
] as const)
  test(`a code with the amount "${scanned}" asks for ${asked ?? 'none'}`, () => {
    expect(askedAmount(scanned)).toBe(asked);
  });

// Both limits are themselves allowed: exactly 1000, and exactly the whole balance.
for (const [amount, mistake] of [
  [999, 'Minimal transfer Rp 1.000'],
  [1000, undefined],
  [300_000, undefined],
  [300_001, 'Saldo tidak cukup'],
] as const)
  test(`${amount} of 300000 can${mistake ? 'not' : ''} be sent`, () => {
    expect(findMistake(amount, 300_000)).toBe(mistake);
  });

test('a colleague without a number and an address is an employee all the same', () => {
  const agus = { id: '7', name: 'Agus', nrp: '18230', email: 'agus@tarvo.example' };
  expect(recipientSubtitle(agus)).toBe('18230 • agus@tarvo.example');
  expect(recipientSubtitle({ ...agus, nrp: '' })).toBe('agus@tarvo.example');
  expect(recipientSubtitle({ ...agus, nrp: '', email: '' })).toBe('Employee');
});
