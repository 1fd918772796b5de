/*
 * Turns raw values of the wallet service into what the pages show: a look and a name for a product
 * type, a look for a transaction status, plain text for HTML terms. The product lookups walk
 * ordered tables and take the first match, so the place of a row matters as much as its content.
 * Look and name come from separate tables with separate orders, and a new product type may need a
 * row in both.
 */
import type { TileLook } from '@/components/kit';

type Look = Pick<TileLook, 'icon' | 'color' | 'bgColor'>;

/** The first that fits. Longer words come first: "voucher-game" is a voucher. */
const typeLooks: [key: string, ...look: [Look['icon'], color: string, bgColor: string]][] = [
  ['pln-postpaid', 'home-lightning-bolt-outline', '#3F51B5', '#E8EAF6'],
  ['internet', 'television', '#F44336', '#FFEBEE'],
  ['listrik', 'lightning-bolt', '#FF9800', '#FFF3E0'],
  ['e-money', 'contactless-payment', '#FF6B35', '#FFE8E0'],
  ['voucher', 'ticket-percent', '#795548', '#EFEBE9'],
  ['telkom', 'phone-classic', '#F44336', '#FFEBEE'],
  ['emoney', 'contactless-payment', '#FF6B35', '#FFE8E0'],
  ['pulsa', 'cellphone', '#9C27B0', '#F3E5F5'],
  ['data', 'wifi', '#2196F3', '#E3F2FD'],
  ['pdam', 'water', '#00BCD4', '#E0F7FA'],
  ['bpjs', 'hospital-box', '#4CAF50', '#E8F5E9'],
  ['game', 'gamepad-variant', '#E91E63', '#FCE4EC'],
  ['pln', 'lightning-bolt', '#FF9800', '#FFF3E0'],
  ['', 'cart', '#607D8B', '#ECEFF1'],
];

/** The look of a product type. */
export function getConfigForType(name: string): Look {
  // The order of the rows decides, not the position in the name: "emoney voucher" meets the
  // "voucher" row before "emoney" and gets the ticket.
  const [, icon, color, bgColor] = typeLooks.find(([key]) => name.toLowerCase().includes(key)) as (typeof typeLooks)[0];
  return { icon, color, bgColor };
}

/**
 * Narrow patterns stand before wide ones: "pln-postpaid" also fits /pln/, and "voucher-game" also
 * fits /voucher/. BPJS and PDAM precede /pasca/, so a postpaid water bill keeps its own name.
 */
const serviceNames: [RegExp, string][] = [
  [/bpjs/i, 'BPJS'],
  [/pdam/i, 'PDAM'],
  [/postpaid|pasca/i, 'PLN Pascabayar'],
  [/pln|listrik/i, 'PLN Prabayar'],
  [/game/i, 'Voucher Game'],
  [/pulsa/i, 'Pulsa'],
  [/data|internet/i, 'Data'],
  [/e-?money/i, 'E-Money'],
  [/telkom/i, 'Telkom'],
  [/voucher/i, 'Voucher'],
];

/** What employees call a product type. */
export function getServiceDisplayName(name: string) {
  // Without a match the empty array leaves "known" undefined, and the tidied name below is used.
  const [, known] = serviceNames.find(([pattern]) => pattern.test(name)) ?? [];
  // A run of separators shrinks to one space: "tv_kabel  -- (plus)" becomes "tv kabel (plus)",
  // then "Tv Kabel (Plus)".
  const words = (name || 'Layanan').replace(/[-_\s]+/g, ' ').trim();
  return known ?? words.replace(/\b\w/g, (letter) => letter.toUpperCase());
}

/**
 * Stands in for every status without an entry. The lookup is exact, so "success" in small letters
 * lands here too.
 */
const draft = { label: 'Draft', icon: 'pencil', color: '#9E9E9E', bgColor: '#F5F5F5' } as const;

/**
 * A Map finds only its own keys, where a plain object would also answer to inherited names such as
 * "constructor".
 */
const statuses = new Map<string, Look & { label: string }>([
  ['PENDING', { label: 'Pending', icon: 'clock-outline', color: '#E65100', bgColor: '#FFF3E0' }],
  ['SUCCESS', { label: 'Sukses', icon: 'check-circle', color: '#00AA13', bgColor: '#E8F8EC' }],
  ['FAILED', { label: 'Gagal', icon: 'close-circle', color: '#C62828', bgColor: '#FFEBEE' }],
  ['REFUNDED', { label: 'Refund', icon: 'cash-refund', color: '#1565C0', bgColor: '#E3F2FD' }],
  ['CANCELED', { label: 'Batal', icon: 'cancel', color: '#616161', bgColor: '#F5F5F5' }],
]);

/** How far a transaction is. */
export const getStatusLook = (status: string) => statuses.get(status) ?? draft;

/**
 * The keys must agree with the pattern in htmlToText; other entities, such as "&copy;", stay as
 * written. Decoding comes after the tags are removed, so an escaped "&lt;b&gt;" survives as the
 * text "<b>".
 */
const entities: Record<string, string> = { '&nbsp;': ' ', '&amp;': '&', '&lt;': '<', '&gt;': '>' };

/** The terms as they are read: with their lines, and without anything else of a page. */
export const htmlToText = (html: string) =>
  html
    .replace(/<br\s*\/?>|<\/(p|li)>/gi, '\n')
    .replace(/<[^>]*>/g, '')
    .replace(/&(nbsp|amp|lt|gt);/g, (entity) => entities[entity] ?? '')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
