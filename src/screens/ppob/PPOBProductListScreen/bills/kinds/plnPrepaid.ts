/*
 * Describes prepaid electricity, where the inquiry only identifies the meter and the price comes
 * from the chosen token. So `read` works without a product, and gives the customer's facts before
 * there is anything to pay.
 */
import { inquiryPLN, type PpobProduct } from '@/services/wallet/catalogue';
import { textOf } from '@/utils/reply';
import { AppExt } from '@/utils/rupiah';
import type { Fact } from '../../../FactCard';
import { firstPresent } from '../../../inquiry';
import { type Bill, customerFacts } from '../bill';

/** By its face value, where it has one. */
function tokenName({ nominal, description }: PpobProduct) {
  // A nominal of '50000' gives 'Token Rp50.000'. One such as '-' gives no amount, and the
  // description stands in.
  const value = AppExt.toRupiah(nominal, 'Rp');
  return value ? `Token ${value}` : description;
}

export const plnPrepaid: Bill = {
  typeName: 'pln',
  isPrepaid: true,
  title: 'PLN Token',
  subtitle: 'Pulsa listrik prepaid',
  busyText: 'Memproses...',
  products: {
    section: 'Pilih Nominal Token',
    sheetTitle: 'Pilih Nominal Token',
    noun: 'Nominal',
    placeholder: 'Pilih nominal token',
    searchPlaceholder: 'Cari nominal...',
    icon: 'lightning-bolt',
    nameOf: tokenName,
  },
  number: {
    section: 'Data Pelanggan PLN',
    label: 'Nomor Meter / ID Pelanggan',
    placeholder: 'Masukkan 11–13 digit nomor meter',
    savedAs: 'pln',
  },
  checkLabel: 'Cek Meteran',
  inquire: ({ number }) => inquiryPLN(number),
  inquiryFailure: 'Inquiry PLN gagal',
  isForAnyProduct: true,
  read(answer, product) {
    // The first field present decides, even if it is 0, which then becomes an empty text and
    // leaves the fact out.
    const power = textOf(firstPresent(answer, 'segment_power', 'segmentPower', 'tariff', 'daya') || '');
    // Total and `toPay` both follow the product: without one neither exists and the page has no
    // pay button, while a token of 51,500 sets both to that.
    const powerFacts: Fact[] = power ? [['Tarif / Daya', power]] : [];
    return {
      title: 'Detail Pelanggan',
      facts: [...customerFacts(answer, 'No. Meter'), ...powerFacts],
      total: product && { label: 'Total Bayar', amount: product.price },
      toPay: product?.price,
    };
  },
  question: (amount, number) => `Beli token PLN ${amount} untuk meter ${number}?`,
  missing: {
    product: 'Pilih nominal token terlebih dahulu',
    number: 'Masukkan nomor meter / ID pelanggan',
    answer: 'Cek meteran terlebih dahulu',
  },
};
