/*
 * Plays the operators and billers behind the shop: whether a customer number fits a product, what
 * is owed, and how a purchase ends. The customer book picks an answer by the product's type and
 * returns either an object or a refusal as text. How a purchase ends is decided apart from that,
 * so a number that was accepted can still fail afterwards. The one thing remembered is which bills
 * were paid, and each customer book has its own record of them.
 */
import { randomInt } from 'node:crypto';
import { operatorOf } from './catalogue.ts';
import type { Ending, Product } from './walletBook.ts';

/**
 * Also the answer to a voucher whose player isn't known for that game.
 */
export const NO_PLAYER = 'ID pemain tidak ditemukan.';
const UNKNOWN = 'Nomor pelanggan tidak ditemukan.';

/** Its operator takes the order, and refuses it some seconds later. */
const BLOCKED_PHONE = '081299990000';

const meters = new Map([
  ['14028837465', { name: 'BUDI SANTOSO', power: 'R1/1300VA' }],
  ['32018846120', { name: 'SUTRISNO', power: 'R1/900VA' }],
]);

/** What is unpaid, the oldest month first. */
const connections = new Map([
  ['523011874460', { name: 'SUTRISNO', power: 900, unpaid: [118_400, 124_100] }],
  ['523011874461', { name: 'SUTRISNO', power: 450, unpaid: [] }],
  ['523011874462', { name: 'DEWI LESTARI', power: 1300, unpaid: [150_000] }],
]);

/** For a month in each scheme. */
const contributions = new Map([
  ['BPJSKES', 35_000],
  ['BPJSTK', 16_800],
]);

/** The second one plays on a server. */
const players = [
  { playerId: '512308841', username: 'RizkySantoso' },
  { playerId: '12345678', username: 'DewiLestari', game: 'ML', serverId: '2001' },
];

/**
 * A player without a game fits the products of every game, because the product's code is then
 * compared with itself. The one with a game fits that game alone. The server isn't compared here.
 */
export const playerOf = ({ providerCode }: Product, playerId: string) =>
  players.find((player) => player.playerId === playerId && (player.game ?? providerCode) === providerCode);

/** Such as "202602". */
export const monthText = (now: Date, monthsAgo: number) =>
  new Date(now.getFullYear(), now.getMonth() - monthsAgo, 15).toISOString().slice(0, 7).replace('-', '');

/** What comes back for a token. The digits are those to type into the meter. */
export function serialNumberOf({ nominal }: Product, customerNumber: string, digits: string) {
  // A nominal of "50000" gives 50,000 / 1506, about 33.2, written "33,2" with the Indonesian
  // comma.
  const energy = (Number(nominal) / 1506).toLocaleString('id-ID', { maximumFractionDigits: 1 });
  // Expects a number from the meters above; the pln answer below refuses others.
  const { name, power } = meters.get(customerNumber) ?? {};
  return `${digits}/${name}/${power}/${energy}KWH`;
}

export function endingOf(product: Product, customerNumber: string): Ending {
  // Tested before the product type, so this number fails whatever is bought for it.
  if (customerNumber === BLOCKED_PHONE)
    return { status: 'FAILED', failureReason: 'Nomor tujuan sedang diblokir operator.' };
  // Prepaid electricity alone comes with a serial number.
  if (product.productType.name !== 'pln') return { status: 'SUCCESS' };
  // The upper bound is exclusive, so each of the five groups lies between 1000 and 9999. That
  // makes twenty digits in all, with no group shorter than four.
  const digits = Array.from({ length: 5 }, () => randomInt(1000, 10_000)).join('-');
  return { status: 'SUCCESS', serialNumber: serialNumberOf(product, customerNumber, digits) };
}

type Answer = {
  /** Of a bill, without the fee. */
  amount?: number;
  /** In the biller's own words. */
  payload?: Record<string, unknown>;
};

/** What operators and billers say of a customer. A text is a refusal. */
export function customerBook(now: () => Date) {
  // Holds product code and customer number but no month. A bill once marked therefore counts as
  // paid for as long as this book lives.
  const paid = new Set<string>();

  // A number that no pattern recognises counts as SMART. The empty object means accepted without a
  // bill: its amount is undefined, not 0, so ask doesn't take it for paid.
  const ofPhone = ({ providerCode }: Product, phone: string) =>
    (operatorOf(phone)?.code ?? 'SMART') === providerCode ? {} : 'Nomor tujuan bukan milik operator produk ini.';

  // The keys are the type names from the catalogue. A type without an entry here is answered as an
  // unknown customer.
  const answers: Record<string, (product: Product, customerNumber: string, months: number) => Answer | string> = {
    pulsa: ofPhone,
    data: ofPhone,
    'voucher-game': (product, playerId) => (playerOf(product, playerId) ? {} : NO_PLAYER),
    pln(_, meterNumber) {
      const meter = meters.get(meterNumber);
      if (!meter) return 'Nomor meter tidak ditemukan.';
      return { payload: { name: meter.name, meter_no: meterNumber, segment_power: meter.power } };
    },
    'pln-postpaid'({ price: fee }, customerNumber) {
      const connection = connections.get(customerNumber);
      if (!connection) return UNKNOWN;
      const { name, power, unpaid } = connection;
      // Starting from 0 makes an empty list add up to 0, which ask reports as already paid.
      const amount = unpaid.reduce((sum, bill) => sum + bill, 0);
      // The last bill belongs to the current month and the others count back from it. With two
      // bills the first is 2 - 1 - 0 = 1 month old and the second 0.
      const detail = unpaid.map((bill, place) => ({
        periode: monthText(now(), unpaid.length - 1 - place),
        nilai_tagihan: String(bill),
      }));
      // Two bills of 118,400 and 124,100 give the amount 242,500 and, with the fee of 2500, the
      // total 245,000. With a single bill the total is undefined and so drops out of the JSON.
      const payload = {
        tr_name: name,
        subscriber_id: customerNumber,
        period: detail.map(({ periode }) => periode).join(', '),
        amount,
        fee,
        // Some billers leave it to the reader to add up.
        total: unpaid.length > 1 ? amount + fee : undefined,
        desc: { tarif: 'R1', daya: power, lembar_tagihan: unpaid.length, tagihan: { detail } },
      };
      return { amount, payload };
    },
    pdam({ code, price: fee }, customerNumber) {
      // Just one water company has a customer, and just one number of it is known.
      if (code !== 'PDAMMANDIRI' || customerNumber !== '02301455') return UNKNOWN;
      const [amount, period] = [87_500, monthText(now(), 0)];
      const payload = { customer_name: 'SUTRISNO', customer_id: customerNumber, period, bill_amount: amount, fee };
      return { amount, payload };
    },
    bpjs({ code, price: fee }, customerNumber, months) {
      if (customerNumber !== '0001894455088') return UNKNOWN;
      // Put as a negated range so that NaN is refused too, which "less than 1 or more than 12"
      // would let through.
      if (!(months >= 1 && months <= 12)) return 'Iuran dapat dibayar untuk 1 sampai 12 bulan.';
      // Three months of BPJSKES come to 3 × 35,000 = 105,000, before the fee.
      const amount = (contributions.get(code) ?? 0) * months;
      const period = `${months} bulan`;
      return { amount, payload: { name: 'SUTRISNO', customer_id: customerNumber, period, amount, fee } };
    },
  };

  const keyOf = ({ code }: Product, customerNumber: string) => `${code} ${customerNumber}`;
  return {
    ask(product: Product, customerNumber: string, months = 1) {
      const answer = answers[product.productType.name]?.(product, customerNumber, months) ?? UNKNOWN;
      // The check of the type lets a refusal pass unchanged, so an unknown customer hears that and
      // not that the bill is paid. Either an amount of 0 or an earlier markPaid settles a bill.
      const isPaid = typeof answer === 'object' && (answer.amount === 0 || paid.has(keyOf(product, customerNumber)));
      return isPaid ? 'Tagihan sudah dibayar.' : answer;
    },
    /** For bills alone: everything else is bought as often as one likes. */
    markPaid: (product: Product, customerNumber: string) => paid.add(keyOf(product, customerNumber)),
  };
}
