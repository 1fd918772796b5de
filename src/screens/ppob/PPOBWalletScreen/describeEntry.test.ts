/*
 * Checks how the direction and the sign of an amount become words, and that a balance keeps its
 * own sign.
 */
import { expect, test } from '@playwright/test';
import type { WalletLedgerEntry } from '@/services/wallet/wallet';
import { describeEntry } from './describeEntry';

const entry = { kind: 'TRANSFER', kindLabel: '', balanceAfter: 0, counterparty: { name: 'Agus' } };

// A direction that is given wins over the sign, and any word but "in" counts as outgoing. Without
// one, only an amount above 0 is incoming, so 0 reads as outgoing.
for (const [direction, amount, text] of [
  ['in', 5000, 'Dari Agus +Rp5.000'],
  ['in', -5000, 'Dari Agus +Rp5.000'],
  ['out', 5000, 'Ke Agus -Rp5.000'],
  ['reversal', 5000, 'Ke Agus -Rp5.000'],
  ['', 5000, 'Dari Agus +Rp5.000'],
  ['', -5000, 'Ke Agus -Rp5.000'],
  ['', 0, 'Ke Agus -Rp0'],
] as const)
  test(`${amount} with the direction "${direction}" reads "${text}"`, () => {
    const { counterparty, amount: shown } = describeEntry({ ...entry, direction, amount } as WalletLedgerEntry);
    expect(`${counterparty} ${shown}`).toBe(text);
  });

test('a debt keeps its minus', () => {
  const { title, balance } = describeEntry({ ...entry, balanceAfter: -2500 } as WalletLedgerEntry);
  expect(`${title}, ${balance}`).toBe('TRANSFER, Saldo: -Rp2.500');
});
