import { namaBulan } from '@/utils/date';
import { isRecord, recordIn } from '@/utils/reply';
import { formatDecimal, toSignedRupiah } from '@/utils/rupiah';

/** Billers name and write their fields as they like: what one is called decides how its value reads. */

export const MONEY_KEYS: ReadonlySet<string> = new Set([
  'nilai_tagihan',
  'admin',
  'denda',
  'total',
  'tagihan',
  'harga',
  'biaya',
  'total_bayar',
  'subtotal',
  'fee',
  'tunggakan',
  'meterai',
  'ppn',
  'ppj',
  'pph',
  'angsuran',
  'materai',
]);

/** "Total-Bayar" and "total bayar" are the same field. */
export const normalizeKey = (key = '') => key.toLowerCase().replace(/[-\s]+/g, '_');

/** "nilai_tagihan" reads "Nilai Tagihan". */
export const humanizeKey = (key: string) =>
  key
    .replace(/[-_\s]+/g, ' ')
    .trim()
    .replace(/\S+/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());

/** 0 and `false` say something, too. */
export function isPresentValue(value: unknown) {
  if (Array.isArray(value)) return value.length > 0;
  return typeof value === 'string' ? value.trim() !== '' : value !== undefined && value !== null;
}

/** What is worth a row, in the order of the biller; nothing of what is no record. */
export const presentFields = (record: unknown) =>
  Object.entries(recordIn(record)).filter(([, value]) => isPresentValue(value));

/** Some billers send lists and records as the text of their JSON. */
export function maybeParseJson(value: unknown): unknown {
  if (typeof value !== 'string' || !/^\s*[[{]/.test(value)) return value;
  try {
    return JSON.parse(value.trim());
  } catch {
    return value;
  }
}

const isBillList = (value: unknown): value is unknown[] => Array.isArray(value) && isRecord(value[0]);

/** The bills, one for each month, that a value is or has among its own. */
export function extractBillItems(value: unknown) {
  if (isBillList(value)) return value;
  return isRecord(value) ? Object.values(value).find(isBillList) : undefined;
}

const formatIdr = (amount: number) => toSignedRupiah(amount, 'Rp ') || 'Rp 0';

function toJson(value: object) {
  try {
    return JSON.stringify(value);
  } catch {
    return String(value);
  }
}

/** "202401" is January 2024. */
function formatPeriod(text: string) {
  const [, year, month] = /^(\d{4})(\d\d)$/.exec(text) ?? [];
  const name = namaBulan[Number(month) - 1];
  return name ? `${name} ${year}` : text || '-';
}

export function formatDescValue(value: unknown, key: string) {
  if (value === undefined || value === null) return '-';
  const name = normalizeKey(key);
  const isPeriod = name === 'period' || name === 'periode';
  const isPeriodList = isPeriod && Array.isArray(value); // a single period in it reads like one
  if (typeof value === 'object' && !isPeriodList) return toJson(value);

  const text = String(value).trim();
  if (isPeriod) return formatPeriod(text);
  if (name === 'daya' && Number(text) > 0 && Number.isFinite(Number(text))) return `${formatDecimal(Number(text))} VA`;
  const isAmount = typeof value === 'number' || /^-?\d+$/.test(text);
  return isAmount && MONEY_KEYS.has(name) ? formatIdr(Number(text)) : text || '-';
}
