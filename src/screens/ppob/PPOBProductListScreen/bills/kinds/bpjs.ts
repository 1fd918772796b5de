/*
 * Describes the BPJS bill: its texts, its inquiry by number, product and months, and names cut
 * down to what differs. `getBpjsProductName` serves both the list and its search, so what is shown
 * can also be found.
 */
import { inquiryBPJS, type PpobProduct } from '@/services/wallet/catalogue';
import { type Bill, describedName, matchesProduct, readBill } from '../bill';

/** Without the words that all of them have. */
export function getBpjsProductName(product: PpobProduct) {
  const name = describedName(product) || '-';
  // 'BPJS Ketenagakerjaan' must go before the scheme behind it: its pattern needs a space after
  // the word, which the next step would take away. 'Pembayaran BPJS Ketenagakerjaan BPU/PMI' thus
  // ends as 'BPJS'.
  const short = name
    .replace(/^[-\s]+/, '')
    .replace(/\b(Pembayaran|Pendaftaran)\s+/gi, '')
    .replace(/BPJS\s+Ketenagakerjaan\s+/gi, 'BPJS ')
    .replace(/\s+(BPU\/PMI|PU\/Jakon)\b/gi, '')
    .replace(/\s+/g, ' ')
    .trim();
  return short || name;
}

export const bpjs: Bill = {
  typeName: 'bpjs',
  alsoFits: (typeName) => typeName.includes('bpjs'),
  title: 'BPJS Kesehatan',
  subtitle: 'Cek tagihan',
  busyText: 'Mengecek tagihan...',
  products: {
    section: 'Pilih Produk',
    sheetTitle: 'Pilih Produk BPJS',
    noun: 'Produk',
    searchPlaceholder: 'Cari produk BPJS...',
    icon: 'card-account-details',
    headerIcon: 'hospital-box',
    nameOf: getBpjsProductName,
    // Searches the full description as well as the short name, so words cut from the name still
    // find it.
    matches: (product, search) =>
      matchesProduct(product, search) || getBpjsProductName(product).toLowerCase().includes(search.toLowerCase()),
  },
  number: {
    section: 'Data BPJS',
    label: 'Nomor BPJS (11 digit)',
    placeholder: 'Contoh: 00012345678',
    savedAs: 'bpjs',
    isFree: true,
  },
  hasMonths: true,
  inquire: ({ number, productCode, months }) => inquiryBPJS(number, productCode, months),
  inquiryFailure: 'Inquiry BPJS gagal',
  isDroppedByPull: true,
  read: (answer) => readBill(answer),
  question: (amount, number) => `Bayar tagihan BPJS ${amount} untuk ${number}?`,
  missing: {
    product: 'Produk BPJS belum tersedia',
    number: 'Masukkan nomor BPJS',
    answer: 'Cek tagihan BPJS terlebih dahulu',
  },
};
