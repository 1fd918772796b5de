/*
 * Describes the postpaid electricity bill, which builds on `readBill` but puts the service's own
 * total first. The first product is chosen by itself, and the field shows only when there are
 * several.
 */
import { inquiryPLNPostpaid } from '@/services/wallet/catalogue';
import { getInquiryTotal } from '../../../inquiry';
import { amountToName, type Bill, describedName, readBill } from '../bill';

export const plnPostpaid: Bill = {
  typeName: 'pln-postpaid',
  // Needs both parts: 'pln-pascabayar' fits, while 'pln-token' and 'postpaid' don't.
  alsoFits: (typeName) => typeName.includes('pln') && /post|pasca/.test(typeName),
  title: 'PLN Pascabayar',
  subtitle: 'Bayar tagihan listrik',
  busyText: 'Mengecek tagihan...',
  products: {
    section: 'Pilih Produk',
    sheetTitle: 'Pilih Produk PLN',
    noun: 'Produk',
    searchPlaceholder: 'Cari produk PLN...',
    icon: 'lightning-bolt',
    nameOf: describedName,
    needsSeveral: true,
  },
  number: {
    section: 'Data Pelanggan PLN',
    label: 'ID Pelanggan PLN',
    placeholder: 'Contoh: 123456789012',
    savedAs: 'pln',
  },
  inquire: ({ number, productCode }) => inquiryPLNPostpaid(number, productCode),
  inquiryFailure: 'Inquiry PLN pascabayar gagal',
  read(answer) {
    const bill = readBill(answer, 'Total Tagihan');
    const total = getInquiryTotal(answer);
    // A total of 153,000 replaces 150,000 + 2,500. Being above 0 it also allows payment where only
    // a total came, which `readBill` alone would not.
    const amount = total > 0 ? total : bill.total.amount;
    return {
      ...bill,
      total: { label: 'Total Bayar', amount },
      desc: answer.desc,
      toPay: amount > 0 ? amountToName(answer) : undefined,
    };
  },
  question: (amount, number) => `Bayar tagihan PLN ${amount} untuk ${number}?`,
  missing: {
    product: 'Pilih produk PLN terlebih dahulu',
    number: 'Masukkan ID pelanggan PLN',
    answer: 'Cek tagihan terlebih dahulu',
  },
};
