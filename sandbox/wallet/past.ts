/*
 * Gives the wallets a history by running the wallet book's own operations under a clock set to the
 * past. Each step first moves a shared time, which the book reads through its clock, so records
 * get the date of their step. Months are played from the oldest to the current one, because later
 * steps spend what earlier ones brought in. At the end the clock is released and the notices are
 * tidied.
 */
import type { Person } from '../people.ts';
import { productOf } from './catalogue.ts';
import { monthText, serialNumberOf } from './customers.ts';
import { type Ending, type Order, type Wallet, walletBook } from './walletBook.ts';

const credit = productOf('TSEL25');
const data = productOf('TSELD25');
const token = productOf('PLN50');
const electricity = productOf('PLNPASCA');
const water = productOf('PDAMMANDIRI');
const insurance = productOf('BPJSKES');
const diamonds = productOf('ML86');

const own = { customerNumber: '081255500123', customerName: 'Budi Santoso' };
const wife = { customerNumber: '081255500124', customerName: 'Dewi Lestari' };
const son = { customerNumber: '512308841', gameUsername: 'RizkySantoso' };
const meter = { customerNumber: '14028837465', customerName: 'BUDI SANTOSO' };
/**
 * The fee is the catalogue's 2500 for bills. The amount differs by month, so it is given with each
 * purchase.
 */
const parents = { customerName: 'SUTRISNO', fee: 2500 };

const bankSnapshot = { bankName: 'Bank Mandiri', accountNumber: '1480012345678' };

/**
 * Tied to the PLN50 token and the meter above; with a nominal of 50,000 the text ends in
 * "33,2KWH".
 */
const tokenSent = (digits: string): Ending => ({
  status: 'SUCCESS',
  serialNumber: serialNumberOf(token, meter.customerNumber, digits),
});

/** What went wrong in each of the past months, and for what there was too little. The oldest comes first. */
const MONTHS: { failure: Ending; wish: string }[] = [
  { failure: { status: 'CANCELED', failureReason: 'Dibatalkan sebelum diproses.' }, wish: 'Uang sekolah Rizky' },
  { failure: { status: 'FAILED', failureReason: 'Nomor tujuan sedang dalam masa tenggang.' }, wish: 'Servis motor' },
  {
    failure: { status: 'REFUNDED', failureReason: 'Operator tidak menjawab, dana dikembalikan.' },
    wish: 'Renovasi dapur',
  },
  {
    failure: { status: 'FAILED', failureReason: 'Operator sedang gangguan. Silakan coba beberapa saat lagi.' },
    wish: 'Tiket pulang kampung',
  },
];

/** The wallets as the practice finds them: Budi's with four months behind it, and what there is of this one. */
export function walletsInUse(now: () => Date, people: Person[]) {
  // While this is set the book lives at that moment; when it is undefined the book follows the
  // real clock.
  let time: Date | undefined;
  const book = walletBook(() => time ?? now(), people);
  // The book may find no wallet, and the assertion hides that. Each nrp used below must therefore
  // belong to somebody with a wallet.
  const walletOf = (nrp: string) => book.walletOf(nrp) as Wallet;
  const budi = walletOf('12345');

  // Request and decision fall on the same simulated moment. Passing false as the last argument
  // turns the request down.
  const topUp = (wallet: Wallet, request: Parameters<typeof book.requestTopup>[1], isApproved = true) =>
    book.decideTopup(wallet, book.requestTopup(wallet, request), isApproved);

  // Takes a purchase through all its stages at once: ordered, paid and ended. The current month
  // calls the stages separately where something is to stay unfinished.
  function buy(order: Order, ending: Ending = { status: 'SUCCESS' }) {
    const transaction = book.order(budi, order);
    book.pay(budi, transaction, ending);
    book.endPurchase(budi, transaction);
  }

  /** Spreads the steps over a month, or over what there is of this one. */
  function live(monthsAgo: number, steps: (() => void)[]) {
    // The Date constructor accepts months below zero: one month before January is December of the
    // year before.
    const startOf = (ago: number) => new Date(now().getFullYear(), now().getMonth() - ago).getTime();
    const start = startOf(monthsAgo);
    // A past month ends where the next one starts, and the current one ends now, so no step lies
    // in the future.
    const length = (monthsAgo ? startOf(monthsAgo - 1) : now().getTime()) - start;
    for (const [place, step] of steps.entries()) {
      // Dividing by one more than the number of steps keeps them off both ends. Seventeen steps in
      // a month of 30 days are 30 / 18, or about 1.7 days, apart.
      time = new Date(start + (length * (place + 1)) / (steps.length + 1));
      step();
    }
  }

  // One step for each wallet, with 300,000 for the first, 325,000 for the second and so on. This
  // has to come before the months below, in which other wallets send money too.
  live(
    5,
    book.wallets.map((wallet, place) => () => topUp(wallet, { amount: 300_000 + place * 25_000, notes: 'Saldo awal' })),
  );

  // What comes in within such a month goes out again, and the limit is just kept.
  for (const [place, { failure, wish }] of MONTHS.entries()) {
    // The first entry lies four months back and the last one month back, so the loop goes forward
    // in time.
    const monthsAgo = MONTHS.length - place;
    // Raises the electricity bill and lowers the water bill by the same sum, so the month's total
    // stays equal. In the third month that is 169,000 and 81,000, together 250,000 as in the
    // first.
    const more = place * 4500;
    // Bills are for the month before the one in which they are paid.
    const period = monthText(now(), monthsAgo + 1);
    // Approved top-ups of 650,000 and a transfer of 50,000 come in. The successful purchases, fees
    // included, and the transfers out also make 700,000. The declined top-up and the failed credit
    // aren't part of that sum, so changing any other amount upsets the balance.
    live(monthsAgo, [
      () => topUp(budi, { amount: 250_000, notes: 'Kebutuhan awal bulan' }),
      () => buy({ product: token, ...meter }, tokenSent(`41${place}7-2208-9153-0046-77${place}5`)),
      () => buy({ product: insurance, basePrice: 105_000, customerNumber: '0001894455088', period, ...parents }),
      () => book.transfer(budi, walletOf('18230'), 35_000, 'Patungan makan siang'),
      () => buy({ product: credit, ...own }, failure),
      () => buy({ product: credit, ...own }),
      () => buy({ product: data, ...own }),
      () => book.transfer(walletOf('52066'), budi, 50_000, 'Ganti uang bensin'),
      () => topUp(budi, { amount: 750_000, notes: wish }, false),
      () => topUp(budi, { amount: 200_000, paymentMethod: 'DIRECT', bankSnapshot }),
      () =>
        buy({ product: electricity, basePrice: 160_000 + more, customerNumber: '523011874460', period, ...parents }),
      () => buy({ product: water, basePrice: 90_000 - more, customerNumber: '02301455', period, ...parents }),
      () => buy({ product: diamonds, ...son }),
      () => buy({ product: credit, ...wife }),
      () => book.transfer(budi, walletOf('17052'), 25_000, 'Iuran futsal'),
      () => topUp(budi, { amount: 200_000 }),
      () => buy({ product: token, ...meter }, tokenSent(`53${place}1-7740-0262-8819-04${place}6`)),
    ]);
  }

  // The current month leaves things open on purpose: orders that are paid but not ended, one that
  // isn't paid, and a top-up still waiting.
  live(0, [
    () => book.pay(budi, book.order(budi, { product: data, ...own })),
    () => book.transfer(budi, walletOf('18230'), 50_000, 'Patungan kado Pak Hendra'),
    () => topUp(budi, { amount: 200_000, notes: 'Kebutuhan awal bulan' }),
    () => Object.assign(book.requestTopup(budi, { amount: 400_000, notes: 'Salah nominal' }), { status: 'CANCELED' }),
    () => book.requestTopup(budi, { amount: 150_000, notes: 'Bayar listrik orang tua' }),
    () => book.order(budi, { product: credit, ...wife }),
    () => buy({ product: diamonds, ...son }, { status: 'FAILED', failureReason: 'ID pemain tidak ditemukan.' }),
    () => book.pay(budi, book.order(budi, { product: token, ...meter }), tokenSent('1234-5678-9012-3456-7890')),
  ]);
  // Without this the book would date everything that follows at the last step above.
  time = undefined;

  // The newest are last, so cutting from the front keeps the latest thirty. With fewer than thirty
  // the count is negative, and splice then removes nothing.
  budi.notices.splice(0, budi.notices.length - 30);
  // Leaves the last three notices of each wallet as they are. A wallet with three or fewer gives
  // an empty slice.
  for (const { notices } of book.wallets) for (const notice of notices.slice(0, -3)) notice.readAt = notice.createdAt;
  return book;
}
