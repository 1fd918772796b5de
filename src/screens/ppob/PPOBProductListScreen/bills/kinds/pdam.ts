/*
 * Describes the water bill, where the region is the product and must be chosen before asking.
 * Without months, an order for it carries no period.
 */
import { inquiryPDAM } from '@/services/wallet/catalogue';
import { type Bill, describedName, readBill } from '../bill';

/** Water, from the company of a region. */
export const pdam: Bill = {
  typeName: 'pdam',
  title: 'PDAM',
  subtitle: 'Cek tagihan',
  busyText: 'Memproses...',
  products: {
    section: 'Pilih Wilayah',
    sheetTitle: 'Pilih Wilayah PDAM',
    noun: 'Wilayah',
    placeholder: 'Pilih wilayah PDAM',
    searchPlaceholder: 'Cari wilayah PDAM...',
    icon: 'water',
    nameOf: describedName,
    chosenNameOf: ({ description }) => description,
  },
  number: {
    section: 'Data PDAM',
    label: 'Nomor Pelanggan',
    placeholder: 'Masukkan nomor pelanggan',
    savedAs: 'pdam',
  },
  inquire: ({ number, productCode }) => inquiryPDAM(number, productCode),
  inquiryFailure: 'Inquiry PDAM gagal',
  // The page passes the product as a second argument; this wrapper keeps it from `readBill`, whose
  // second is a label. An answer with a total of 90,000 but no bill amount leaves nothing to pay.
  read: (answer) => readBill(answer),
  question: (amount, number) => `Bayar tagihan PDAM ${amount} untuk ${number}?`,
  missing: {
    product: 'Pilih wilayah PDAM terlebih dahulu',
    number: 'Masukkan nomor pelanggan PDAM',
    answer: 'Cek tagihan PDAM terlebih dahulu',
  },
};
