/**
 * The ways to write a date, here and in `FormatDate.ts`. New pages take `formatTanggal` for a day, and `formatMoment` where the
 * time matters; servers take `_getTanggal`. A moment is a server's date, with or without its time. Pages write it in the
 * phone's own time zone.
 *
 * |                               | of           | 5 August 2025, 07:05             | no date    |
 * | ----------------------------- | ------------ | -------------------------------- | ---------- |
 * | `formatTanggal(day)`          | "2025-08-05" | Selasa, 5 Agu 2025               | as it came |
 * | `formatTanggal(day, true)`    | "2025-08-05" | Sel 5 Agu '25                    | as it came |
 * | `toTanggal(moment)`           | a moment     | 5 Agu 2025                       | as it came |
 * | `toTanggal(moment, 2)`        | a moment     | 05 Agu 2025                      | as it came |
 * | `toUtcTanggal(moment)`        | a moment     | 05 Agu 2025, in universal time   | ""         |
 * | `formatLongDate(moment)`      | a moment     | Selasa, 5 Agustus 2025           | "-"        |
 * | `formatLongDate(moment, 3)`   | a moment     | Sel, 5 Agu 2025                  | "-"        |
 * | `formatLongDateTime(moment)`  | a moment     | Selasa, 5 Agustus 2025, 07:05    | "-"        |
 * | `formatMoment(moment)`        | a moment     | 5 Agu 07:05                      | "-"        |
 * | `formatMoment(moment, true)`  | a moment     | 5 Agu 2025 07:05                 | "-"        |
 * | `FormatDate.textDate(moment)` | a moment     | 05 Aug 2025                      | ""         |
 * | `formatDate(date)`            | a `Date`     | 05 Aug 2025                      | ""         |
 * | `toLocalDate(day)`            | "2025-08-05" | 8/5/2025, as the phone writes it |            |
 * | `getWaktu(date)`              | a `Date`     | 07:05                            |            |
 * | `getWaktu12(date)`            | a `Date`     | 7:05 AM                          |            |
 * | `_getTanggal(date)`           | a `Date`     | 2025-08-05, for servers          |            |
 */

const two = (n: number) => String(n).padStart(2, '0');

export const monthName = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** The first three letters of each are its short name. */
export const namaHari = ['Minggu', 'Senin', 'Selasa', 'Rabu', 'Kamis', 'Jumat', 'Sabtu'];
export const namaBulan = [
  'Januari',
  'Februari',
  'Maret',
  'April',
  'Mei',
  'Juni',
  'Juli',
  'Agustus',
  'September',
  'Oktober',
  'November',
  'Desember',
];

/** Local dates in the form that the servers take: 2025-03-07. */
export const _getTanggal = (date: Date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
export const _getStartMtd = (date: Date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}-01`;
export const _getStartYtd = (date: Date) => `${date.getFullYear()}-01-01`;
export const convertToSimpleDate = (value: Date | number | string) => _getTanggal(new Date(value));

const numbers = /^\d+-(\d+)(?:-(\d+))?(?:[T ](\d+)(?::(\d+))?(?::(\d+))?)?/;

/**
 * `Date.parse` for what a server has sent; NaN for what is no date. Phones are laxer than browsers: by themselves they read
 * "0000-00-00", by which databases mean "none", as 30 November of the year before.
 */
export function parseDate(text: string) {
  const [, month = 1, day = 1, hour = 0, minute = 0, second = 0] = (numbers.exec(text) ?? []).map(Number);
  const isNone = month < 1 || month > 12 || day < 1 || day > 31 || hour > 24 || minute > 59 || second > 59;
  return isNone ? Number.NaN : Date.parse(text);
}

/** Midnight of a day like 2026-03-02 where the phone is. `new Date('2026-03-02')` would be eight in the morning in Makassar. */
export const toDay = (tanggal: string) => new Date(parseDate(`${tanggal}T00:00`));

export const toLocalDate = (tanggal: string) => toDay(tanggal).toLocaleDateString();

/** Noon of a day like 2026-03-02, for a server that takes moments. Midnight would still be 1 March in universal time. */
export const toInstant = (tanggal: string) => new Date(`${tanggal}T12:00`).toISOString();

const moment = /^(\d{4}-\d\d-\d\d)(?:[ T](\d\d?)(:\d\d)?(:\d\d)?(?:\.\d+)?)?(?:(Z)|([+-]\d\d):?(\d\d))?$/;

/**
 * A moment like "2026-03-02 5:07:30" in seconds since 1970; NaN for what is none. Servers write it with a blank or a "T",
 * mostly without a time zone: then it is the phone's own. A day alone counts as its midnight.
 */
export function readSeconds(text: string) {
  const [, day, hour = '0', minute = ':00', second = ':00', utc = '', zone, zoneMinutes] =
    moment.exec(text.trim()) ?? [];
  return parseDate(`${day}T${hour.padStart(2, '0')}${minute}${second}${zone ? `${zone}:${zoneMinutes}` : utc}`) / 1000;
}

/** The same as a `Date`. */
export const readMoment = (text: string) => new Date(readSeconds(text) * 1000);

/** The day before one like 2026-03-02. */
export function dayBefore(tanggal: string) {
  const day = toDay(tanggal);
  day.setDate(day.getDate() - 1);
  return _getTanggal(day);
}

/** The month up to yesterday, with `_getStartMtd`, or the year, with `_getStartYtd`. On 1 May that is all of April. */
export function untilYesterday(startOf: (date: Date) => string, today = new Date()) {
  const end = dayBefore(_getTanggal(today));
  return { start: startOf(toDay(end)), end };
}

/** 07/03/2025 */
export function dateNow() {
  const now = new Date();
  return `${two(now.getDate())}/${two(now.getMonth() + 1)}/${now.getFullYear()}`;
}

/** 7:5 at five past seven in the morning. */
export function timeNow() {
  const now = new Date();
  return `${now.getHours()}:${now.getMinutes()}`;
}

export const getWaktu = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;

export const getWaktu12 = (date: Date) =>
  `${date.getHours() % 12 || 12}:${two(date.getMinutes())} ${date.getHours() < 12 ? 'AM' : 'PM'}`;

/** `letters` is how many of each name are written. */
export function formatLongDate(moment: string, letters?: number) {
  const date = readMoment(moment);
  const hari = namaHari[date.getDay()];
  if (!hari) return '-';
  const bulan = namaBulan[date.getMonth()]?.slice(0, letters);
  return `${hari.slice(0, letters)}, ${date.getDate()} ${bulan} ${date.getFullYear()}`;
}

export function formatLongDateTime(moment: string) {
  const day = formatLongDate(moment);
  return day === '-' ? day : `${day}, ${getWaktu(readMoment(moment))}`;
}

export function formatMoment(moment: string, hasYear = false) {
  const date = readMoment(moment);
  const bulan = namaBulan[date.getMonth()]?.slice(0, 3);
  return bulan ? `${date.getDate()} ${bulan} ${hasYear ? `${date.getFullYear()} ` : ''}${getWaktu(date)}` : '-';
}

/** "07:05" or "07:05:30" as a time of day on 1 January 1970. */
export function _stringTimeToDate(text: string) {
  const [hours = 0, minutes = 0, seconds = 0] = text.split(':').map(Number);
  return new Date(1970, 0, 1, hours, minutes, seconds);
}

/** Staff without a permit have null as its validity. */
export function formatDate(value: Date | number | string | null | undefined) {
  const date = new Date(typeof value === 'string' ? parseDate(value) : value || Number.NaN);
  return Number.isNaN(date.getTime())
    ? ''
    : `${two(date.getDate())} ${monthName[date.getMonth()]} ${date.getFullYear()}`;
}

export function formatTanggal(tanggal: string, isShort = false) {
  const day = toDay(tanggal);
  const hari = namaHari[day.getDay()];
  if (!hari) return tanggal;
  const date = `${day.getDate()} ${namaBulan[day.getMonth()]?.slice(0, 3)}`;
  const year = String(day.getFullYear());
  return isShort ? `${hari.slice(0, 3)} ${date} '${year.slice(-2)}` : `${hari}, ${date} ${year}`;
}
