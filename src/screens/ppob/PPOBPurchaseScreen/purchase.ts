/*
 * Turns the parameters of the purchase page into what is shown, what is paid and what is sent. The
 * functions are pure and read the inquiry's answer by the same helpers, so the name among the
 * facts is also the one in the order. Only the order falls back on the employee's name; the facts
 * then leave the row out.
 */
import type { PageProps } from '@/context/navigation';
import type { createTransaction, InquiryPayload } from '@/services/wallet/catalogue';
import { textOf } from '@/utils/reply';
import type { Fact } from '../FactCard';
import { firstPresent, getInquiryAdminFee, getInquiryBillAmount, getInquiryTotal } from '../inquiry';
import { formatDescValue } from '../inquiryDetails/formatDescValue';
import { getProductDisplay } from '../productDisplay';

/**
 * Without the `undefined` that the route allows: the page renders nothing until there are a
 * product and a customer number.
 */
export type Purchase = NonNullable<PageProps<'PPOBPurchase'>['route']['params']>;

/** Nothing, where the service doesn't know any. */
function nameIn(payload?: InquiryPayload) {
  // The keys are tried in this order. `null` counts as absent, "" as present.
  const name = firstPresent(payload, 'name', 'customer_name', 'tr_name');
  return name === undefined ? undefined : textOf(name);
}

/**
 * Shared with the confirmation page, which picks out the row by this label.
 */
export const CUSTOMER_NUMBER = 'No. Pelanggan';

/** What is bought for whom, in words. What is "" reads "-". */
export function purchaseFacts(purchase: Purchase): Fact[] {
  const { product, productType, customerNumber, gameUsername, serverId, inquiryPayload } = purchase;
  const { title, subtitle } = getProductDisplay(product);
  const power = firstPresent(inquiryPayload, 'segment_power');
  // `??` lets even an empty period of the purchase go before that of the inquiry.
  const period = purchase.period ?? firstPresent(inquiryPayload, 'period');
  // The order here is the order on the page. `undefined` removes a row and "" keeps it, so `||
  // undefined` stands where an empty value isn't worth a row.
  const facts: [label: string, value: string | undefined][] = [
    ['Layanan', productType?.name ?? ''],
    ['Produk', title],
    ['Deskripsi', subtitle],
    ['Kode Produk', product.code || undefined],
    [CUSTOMER_NUMBER, customerNumber],
    ['Username Game', gameUsername || undefined],
    ['Server ID', serverId || undefined],
    ['Nama', nameIn(inquiryPayload)],
    ['Daya', power === undefined ? undefined : formatDescValue(power, 'daya')],
    ['Periode', period === undefined ? undefined : formatDescValue(period, 'period')],
    ['Masa Aktif', product.activePeriod || undefined],
  ];
  return facts.filter((fact): fact is [string, string] => fact[1] !== undefined);
}

/** What the service asks for a bill goes before the price of its product. */
export function amountToPay({ product, inquiryPayload }: Purchase) {
  // Taken as it is, with no fee added: a total of "155000" beside an amount of 150,000 and a fee
  // of 2,500 gives 155,000.
  const total = getInquiryTotal(inquiryPayload);
  if (total > 0) return total;
  const bill = getInquiryBillAmount(inquiryPayload);
  // The fee is added only to a bill, as in 150,000 + 2,500 = 152,500. Without a bill the product's
  // price stands alone, even if the inquiry names a fee.
  return bill > 0 ? bill + getInquiryAdminFee(inquiryPayload) : product.price;
}

/** What goes to the service. A game's server doesn't: it takes no such field. */
export const toOrder = (
  { product, customerNumber, gameUsername, period, inquiryPayload }: Purchase,
  employeeName: string,
): Parameters<typeof createTransaction>[0] => ({
  productId: product.id,
  customerNumber,
  customerName: nameIn(inquiryPayload) ?? employeeName,
  gameUsername: gameUsername || undefined,
  period: period || undefined,
  inquiryPayload,
});
