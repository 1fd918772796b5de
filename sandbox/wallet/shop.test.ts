/*
 * Sends seven purchases one after another to a single practice wallet service and compares the
 * total or the refusal that comes back. They share one wallet and one record of paid bills, so the
 * order of the rows matters. The last check reads the balance left in the ledger.
 */
import { expect, test } from '@playwright/test';
import { settings } from '../../src/config/settings';
import { createSite } from '../site';
import { walletService } from './service';

const headers = {
  'x-client-id': settings.wallet.clientId,
  'x-user-id': '12345',
  'x-organization-id': 'org-vuk',
};

test('a purchase costs what the inquiry named, and a bill is paid once', async () => {
  const site = createSite(() => new Date('2026-03-15T12:00'));
  const service = walletService(site);
  const root = `/${settings.wallet.root.replace('://', '/')}/ppob-service/ppob/share`;
  const buy = async (productId: string, customerNumber: string, period?: string) => {
    const body = JSON.stringify({ productId, customerNumber, period });
    const reply = await service.request(`${root}/transactions`, { method: 'POST', body, headers });
    const { data, message, error } = await reply.json();
    // A refusal's code wins over its message, which is why the first row expects LIMIT_EXCEEDED
    // and not a sentence.
    return data?.totalAmount ?? error ?? message;
  };
  for (const [product, customerNumber, period, outcome] of [
    ['pln1000', '14028837465', undefined, 'LIMIT_EXCEEDED'],
    ['pln500', '14028837465', undefined, 'Saldo Anda tidak cukup untuk pembelian ini.'],
    ['isat5', '081255500123', undefined, 'Nomor tujuan bukan milik operator produk ini.'],
    ['smart5', '088155500123', undefined, 5750],
    ['bpjskes', '0001894455088', '2', 72_500],
    ['bpjskes', '0001894455088', '1', 'Tagihan sudah dibayar.'],
    ['plnpasca', '523011874462', undefined, 152_500],
  ] as const)
    expect(await buy(`product-${product}`, customerNumber, period)).toBe(outcome);
  // The three accepted purchases take 5,750 + 72,500 + 152,500 = 230,750 from 300,000; the refused
  // ones take nothing.
  expect(site.wallet.walletOf('12345')?.ledger.at(-1)?.balanceAfter).toBe(69_250);
});
