import type { GlyphName } from '@/components/kit';
import type { InquiryPayload, PpobProduct } from '@/services/wallet/catalogue';
import { numberOf, textOf } from '@/utils/reply';
import { AppExt } from '@/utils/rupiah';
import type { Fact } from '../../FactCard';
import {
  customerNameIn,
  firstPresent,
  getInquiryAdminFee,
  getInquiryBillAmount,
  getInquiryCustomerName,
  getInquiryCustomerNumber,
} from '../../inquiry';
import type { SavedNumberKind } from '../../savedNumbers/savedNumbers';

/** One kind of bill, or of what is bought for a customer's number: how its page reads, how it asks, and what the answer means. */
export type Bill = {
  /** The product type that it is for, in small letters. */
  typeName: string;
  /** Whether its page opens for another type, too. */
  alsoFits?: (typeName: string) => boolean;
  /** Nothing is owed: the receipt names a price, in place of a bill and its fee. */
  isPrepaid?: boolean;
  title: string;
  subtitle: string;
  /** Covers the page while the service looks for the customer, or is paid. */
  busyText: string;
  products: Products;
  number: {
    section: string;
    label: string;
    placeholder: string;
    savedAs: SavedNumberKind;
    /** It goes out as typed. Otherwise only digits are kept. */
    isFree?: boolean;
  };
  /** Several can be paid at once. */
  hasMonths?: boolean;

  checkLabel?: string;
  inquire: (asked: Asked) => Promise<InquiryPayload>;
  inquiryFailure: string;
  /** The customer is the same whatever is bought: the inquiry needs no product, and its answer outlives the choice. */
  isForAnyProduct?: boolean;
  /** Pulling the page down drops the answer. */
  isDroppedByPull?: boolean;

  /** The product is missing only where the inquiry needs none. */
  read: (answer: InquiryPayload, product?: PpobProduct) => Details;
  question: (amount: string, number: string) => string;
  /** What somebody reads who has yet to choose, type or ask. */
  missing: { product: string; number: string; answer: string };
};

type Products = {
  section: string;
  sheetTitle: string;
  /** What one of them is. */
  noun: string;
  /** Before the choice. Without it, the first product is chosen by itself. */
  placeholder?: string;
  searchPlaceholder: string;
  icon: GlyphName;
  headerIcon?: GlyphName;
  nameOf: (product: PpobProduct) => string;
  /** Of the chosen one, where that is another. */
  chosenNameOf?: (product: PpobProduct) => string;
  matches?: typeof matchesProduct;
  /** One alone is no choice. */
  needsSeveral?: boolean;
};

/** What is asked of the service. Its answer belongs to all of it. */
export type Asked = { number: string; productCode: string; months: number };

export type Details = {
  title: string;
  facts: Fact[];
  total?: { label: string; amount: number };
  /** What the biller tells beyond that. */
  desc?: unknown;
  /** The amount that the question before the payment names, or 0 for none. Without it there is nothing to pay. */
  toPay?: number;
};

export const rupiah = (amount: number) => AppExt.toRupiah(amount, 'Rp');

export const describedName = ({ description, code }: PpobProduct) => description || code;

export const matchesProduct = ({ description, code, nominal }: PpobProduct, search: string) =>
  [description, code, nominal].some((text) => text.toLowerCase().includes(search.toLowerCase()));

export const customerFacts = (answer: InquiryPayload, numberLabel = 'No. Pelanggan'): Fact[] => [
  ['Nama', getInquiryCustomerName(answer)],
  [numberLabel, getInquiryCustomerNumber(answer)],
];

/** What a customer owes, and the fee for paying it here. */
export function readBill(answer: InquiryPayload, amountLabel = 'Nominal Tagihan') {
  const amount = getInquiryBillAmount(answer);
  const fee = getInquiryAdminFee(answer);
  return {
    title: 'Detail Tagihan',
    facts: [...customerFacts(answer), [amountLabel, rupiah(amount)], ['Biaya Admin', rupiah(fee)]] as Fact[],
    total: { label: 'Total', amount: amount + fee },
    toPay: amount > 0 ? amountToName(answer) : undefined,
  };
}

/** What the service calls the total, or else the bill with its fee: no less than will be paid. */
export function amountToName(answer: InquiryPayload) {
  const total = firstPresent(answer, 'total');
  if (total !== undefined) return numberOf(total);
  const isNamed = numberOf(firstPresent(answer, 'amount', 'nominal', 'bill_amount')) > 0;
  return isNamed ? getInquiryBillAmount(answer) + getInquiryAdminFee(answer) : 0;
}

/** What goes up with a payment. The service gets its own answer back, whole. */
export const orderOf = (
  { hasMonths }: Bill,
  { number, months }: Asked,
  product: PpobProduct,
  answer: InquiryPayload,
  employee: unknown,
) => ({
  productId: product.id,
  customerNumber: number,
  customerName: textOf(customerNameIn(answer) ?? employee),
  ...(hasMonths && { period: String(months) }),
  inquiryPayload: answer,
});

/** Of what is typed: 1 to 12. */
export const toMonths = (text: string) => Math.min(Math.max(Number(text), 1), 12);
