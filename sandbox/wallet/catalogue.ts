/*
 * Builds the list of everything the wallet sells, once, when the module loads. Small tables of
 * operators, credits, data packages, regions and games are combined into products, and one helper
 * fills in what a bill has by default. The code made from the tables identifies a product: lookups
 * go by it and the id derives from it, so codes must stay unique. In the other direction,
 * operatorOf finds the operator that a phone number belongs to.
 */
import type { Product } from './walletBook.ts';

/**
 * The prefix "type-" is also written out in product and in providerCodes. All three must agree, or
 * products no longer match their type.
 */
export const productTypes = ['pulsa', 'data', 'pln', 'pln-postpaid', 'pdam', 'bpjs', 'voucher-game'].map((name) => ({
  id: `type-${name}`,
  name,
}));

/** The service doesn't know the numbers of the last one. */
const operators = [
  { code: 'TSEL', name: 'Telkomsel', numbers: /^08(1[123]|2[123]|5[23])/, margin: 1000 },
  { code: 'BYU', name: 'by.U', numbers: /^0851/, margin: 900 },
  { code: 'ISAT', name: 'Indosat', numbers: /^08(1[456]|5[5-8])/, margin: 1250 },
  { code: 'XL', name: 'XL', numbers: /^08(1[789]|59|7[78])/, margin: 1150 },
  { code: 'AXIS', name: 'AXIS', numbers: /^083[1238]/, margin: 950 },
  { code: 'THREE', name: 'Three', numbers: /^089[5-9]/, margin: 800 },
  { code: 'SMART', name: 'Smartfren', margin: 750 },
];

/**
 * Drops all but the digits and turns a leading 62 into 0, so "+62 851" is tested as "0851" and
 * gives BYU. The patterns don't overlap, so their order doesn't matter. An operator without a
 * pattern is skipped, and a number that fits none gives undefined, which customers.ts takes for
 * SMART.
 */
export const operatorOf = (phone: string) =>
  operators.find(({ numbers }) => numbers?.test(phone.replace(/\D/g, '').replace(/^62/, '0')));

/** The last one has no picture. */
export const games = [
  {
    code: 'ML',
    name: 'Mobile Legends',
    picture: 'gem',
    unit: 'Diamonds',
    prices: { 86: 24_000, 172: 47_500, 257: 70_500, 706: 187_000, 4830: 1_260_000 },
  },
  {
    code: 'FF',
    name: 'Free Fire',
    picture: 'flame',
    unit: 'Diamonds',
    prices: { 70: 10_000, 140: 19_500, 355: 48_500, 720: 96_500 },
  },
  { code: 'PUBGM', name: 'PUBG Mobile', unit: 'UC', prices: { 60: 15_000, 325: 72_500, 660: 144_000 } },
];

/** Thousands of rupiah, and for how many days they last. */
const CREDITS = { 5: 7, 10: 15, 15: 20, 20: 30, 25: 30, 50: 45, 100: 60, 150: 90, 200: 120 };

/**
 * Prices before the operator's margin: 12 GB from TSEL costs 57,500 + 1000 = 58,500. The gigabytes
 * become part of the code, so two packages of the same size would clash.
 */
const DATA_PACKAGES = [
  { gigabytes: 2, days: 7, price: 14_000 },
  { gigabytes: 5, days: 14, price: 31_500 },
  { gigabytes: 12, days: 30, price: 57_500 },
  { gigabytes: 25, days: 30, price: 97_500 },
  { gigabytes: 60, days: 30, price: 164_000 },
];

/** Each has a water company of its own. */
const REGIONS =
  `Ambon Balikpapan Bandung Banjar Banjarmasin Bantul Banyuwangi Batam Batang Bekasi Belitung Bengkulu Berau Bima
Binjai Bitung Blitar Blora Bogor Bojonegoro Bondowoso Bontang Boyolali Brebes Buleleng Ciamis Cianjur Cilacap Cilegon Cimahi
Cirebon Demak Denpasar Depok Dumai Ende Garut Gianyar Gorontalo Gresik Grobogan Indramayu Jayapura Jember Jembrana Jepara
Jombang Karanganyar Karawang Kebumen Kediri Kendal Kendari Klaten Kudus Kuningan Kupang Lahat Lamongan Lebak Lumajang Madiun
Magelang Magetan Majalengka Makassar Malang Mamuju Manado Mandiri Manokwari Mataram Maumere Medan Merauke Metro Mojokerto
Nganjuk Ngawi Pacitan Padang Palembang Palopo Palu Pangandaran Pasuruan Pati Pekalongan Pekanbaru Pemalang Ponorogo Pontianak
Probolinggo Purbalingga Purwakarta Purworejo Salatiga Samarinda Sampit Semarang Singkawang Sragen Sukabumi Tabanan Tarakan
Tegal Ternate Tuban`.split(/\s/);

/** Without a price of its own it is a bill, and costs the fee on top of it. */
const product = (type: string, code: string, description: string, details: Partial<Product> = {}): Product => ({
  id: `product-${code.toLowerCase()}`,
  code,
  description,
  nominal: '-',
  price: 2500,
  activePeriod: '',
  productType: { id: `type-${type}`, name: type },
  ...details,
});

/**
 * Indonesian notation puts a dot between the thousands: 25 gives "25.000" and 1000 gives
 * "1.000.000".
 */
const thousands = (count: number) => (count * 1000).toLocaleString('id-ID');

/**
 * For example, TSEL25 costs 25 × 1000 + 1000 = 26,000, has the nominal "25000" and lasts "30
 * hari". The D in TSELD25 keeps the data package apart from the credit of the same number.
 * Object.entries gives the counts as text, hence the conversions. PLN nominals must remain plain
 * digits, because customers.ts calculates the energy from them. Games put their own code where
 * operators put theirs, and playerOf compares it.
 */
export const products = [
  ...operators.flatMap(({ code: providerCode, name, margin }) => [
    ...Object.entries(CREDITS).map(([count, days]) =>
      product('pulsa', `${providerCode}${count}`, `${name} ${thousands(Number(count))}`, {
        providerCode,
        nominal: `${count}000`,
        price: Number(count) * 1000 + margin,
        activePeriod: `${days} hari`,
      }),
    ),
    ...DATA_PACKAGES.map(({ gigabytes, days, price }) =>
      product('data', `${providerCode}D${gigabytes}`, `${name} Data ${gigabytes} GB`, {
        providerCode,
        nominal: `${gigabytes} GB`,
        price: price + margin,
        activePeriod: `${days} hari`,
      }),
    ),
  ]),
  ...[20, 50, 100, 200, 500, 1000].map((count) =>
    product('pln', `PLN${count}`, `Token PLN ${thousands(count)}`, {
      nominal: `${count}000`,
      price: count * 1000 + 1500,
    }),
  ),
  product('pln-postpaid', 'PLNPASCA', 'Tagihan Listrik PLN'),
  ...REGIONS.map((region) => product('pdam', `PDAM${region.toUpperCase()}`, `PDAM Tirta ${region}`)),
  product('bpjs', 'BPJSKES', 'Pembayaran BPJS Kesehatan'),
  product('bpjs', 'BPJSTK', 'Pembayaran BPJS Ketenagakerjaan BPU/PMI'),
  ...games.flatMap(({ code: providerCode, name, unit, prices }) =>
    Object.entries(prices).map(([count, price]) =>
      product('voucher-game', `${providerCode}${count}`, `${name} ${count} ${unit}`, {
        providerCode,
        nominal: `${count} ${unit}`,
        price,
      }),
    ),
  ),
];

/**
 * The code must match exactly, capitals included.
 */
export function productOf(code: string) {
  const found = products.find((product) => product.code === code);
  // Throwing keeps an undefined product from travelling on. The past in past.ts looks its products
  // up while loading, so a code that disappears from the catalogue shows at startup.
  if (!found) throw new Error(`Nobody sells ${code}`);
  return found;
}

/** How a provider names what it sells of each type. */
export const providerCodes = (code: string, ...types: string[]) =>
  types.map((name) => ({ code, productTypeId: `type-${name}`, productTypeName: name }));
