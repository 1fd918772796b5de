/*
 * Turns a purchase into the label and value pairs that the detail page lists, plus its token and
 * total. The functions are pure and share `typeOf` for comparing types and `present` for dropping
 * empty values.
 */
import type { PpobTransaction } from '@/services/wallet/catalogue';
import { formatMoment } from '@/utils/date';
import { AppExt } from '@/utils/rupiah';
import type { Fact } from '../FactCard';
import { bills } from '../PPOBProductListScreen/bills/kinds';

/**
 * Any falsy value goes, so an optional field needs no check of its own.
 */
const present = (facts: Fact[]) => facts.filter(([, value]) => value);
const rupiah = (amount: number) => AppExt.toRupiah(amount, 'Rp');
/**
 * Lower case makes "PLN" and "pln" the same type, so names compared with it must be lower case
 * too.
 */
const typeOf = ({ product }: PpobTransaction) => product.productType.name.toLowerCase();

/** What the meter takes, which the service sends with further words behind a "/". */
export const tokenOf = (transaction: PpobTransaction) =>
  typeOf(transaction) === 'pln' ? transaction.serialNumber.split('/')[0] : '';

/** A type that only shares the page of a bill is none. */
const isBill = (transaction: PpobTransaction) =>
  bills.some(({ typeName, isPrepaid }) => typeName === typeOf(transaction) && !isPrepaid);

/** What was bought; nothing where the service doesn't say. */
export function productFacts({ period, product }: PpobTransaction) {
  // A description of "-" and an active period of "0" are blanked below, which makes `present` drop
  // them.
  const { description, code, activePeriod, productType } = product;
  if (!(productType.name || description || code)) return [];
  return present([
    ['Layanan', productType.name.toUpperCase()],
    ['Produk', description === '-' ? '' : description],
    ['Kode Produk', code],
    ['Periode', period],
    ['Masa Aktif', activePeriod === '0' ? '' : activePeriod],
  ]);
}

/**
 * The customer number and date stand outside `present` and are listed even when empty.
 */
export const customerFacts = (transaction: PpobTransaction): Fact[] => [
  ['Nomor Pelanggan', transaction.customerNumber],
  ...present([
    ['Nama', transaction.customerName],
    ['Username Game', transaction.gameUsername],
    ['Pembeli', transaction.userName],
  ]),
  ['Tanggal', formatMoment(transaction.createdAt, true)],
  ...present([
    ['Selesai', transaction.completedAt && formatMoment(transaction.completedAt, true)],
    ['ID Provider', transaction.providerTrxId],
  ]),
];

/** What makes up the total. */
export function priceFacts(transaction: PpobTransaction): Fact[] {
  const { basePrice, fee, totalAmount } = transaction;
  // A bill with base 50,500 and fee 2,500 gets two lines. With a base of 0, or for another type,
  // the total of 53,000 stands as the one price.
  if (!isBill(transaction) || basePrice <= 0) return [['Harga', rupiah(totalAmount)]];
  return [
    ['Nominal Tagihan', rupiah(basePrice)],
    ['Biaya Admin', rupiah(fee)],
  ];
}

/**
 * This is the total as the service gives it, not a sum of base and fee.
 */
export const totalOf = ({ totalAmount }: PpobTransaction) => rupiah(totalAmount);
