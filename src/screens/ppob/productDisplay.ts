import type { PpobProduct } from '@/services/wallet/catalogue';
import { group } from '@/utils/rupiah';

/** By which product types and providers' codes for them are held against each other. */
export function normalizeProductCategory(name = '') {
  const keyword = name.toLowerCase();
  if (keyword.includes('pulsa')) return 'pulsa';
  return /data|internet/.test(keyword) ? 'data' : keyword;
}

/** What is bought for a phone's number. */
export const isPhoneType = (name = '') => /pulsa|data/i.test(name);

/** The first that fits. */
const pageTexts: [keyword: RegExp, title: string, subtitle: string][] = [
  [/^$/, 'Layanan', 'Pilih produk'],
  [/bpjs/i, 'BPJS Kesehatan', 'Bayar iuran kesehatan'],
  [/pdam/i, 'PDAM', 'Bayar tagihan air'],
  [/postpaid|pasca/i, 'PLN Pascabayar', 'Bayar tagihan listrik'],
  [/pln|listrik/i, 'PLN Prabayar', 'Beli token listrik'],
  [/game/i, 'Voucher Game', 'Top up voucher game'],
  [/pulsa/i, 'Pulsa', 'Isi ulang pulsa'],
  [/data|internet/i, 'Paket Data', 'Beli paket data'],
  [/e-?money/i, 'E-Money', 'Top up e-money'],
  [/telkom/i, 'Telkom', 'Bayar tagihan Telkom'],
  [/voucher/i, 'Voucher', 'Pilih produk'],
];

const pageTextsOf = (name: string) => pageTexts.find(([keyword]) => keyword.test(name)) ?? [];

/** Letters that are capital stay so. */
const toTitleCase = (name: string) =>
  name
    .replace(/[-_\s]+/g, ' ')
    .trim()
    .replace(/(?<=^| )\p{L}/gu, (letter) => letter.toUpperCase());

export function getProductTypeLabel(name = '') {
  const [, title = toTitleCase(name)] = pageTextsOf(name);
  return title;
}

export function getProductTypeSubtitle(name = '') {
  const [, , subtitle = 'Pilih produk'] = pageTextsOf(name);
  return subtitle;
}

/** The face value, which can also be a text such as "25 GB". */
export function formatProductNominal(nominal = '') {
  const text = nominal.trim();
  return /^\d+$/.test(text) ? group(text) : text;
}

export type ProductDisplay = { title: string; subtitle?: string; tags: string[] };

/** What a product is called wherever it is offered. */
export function getProductDisplay(product: Partial<PpobProduct>): ProductDisplay {
  const [description = '', code = '', activePeriod = ''] = [
    product.description,
    product.code,
    product.activePeriod,
  ].map((text) => text?.trim());
  const title = formatProductNominal(product.nominal) || description || code || '-';
  return {
    title,
    subtitle: description.toLowerCase() === title.toLowerCase() ? undefined : description || undefined,
    tags: [activePeriod && `Masa aktif ${activePeriod}`, code && `Kode ${code}`].filter(Boolean),
  };
}
