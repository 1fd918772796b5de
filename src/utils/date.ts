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
 * Like `Date.parse`, for what a server has sent. Where a browser finds no date, a phone counts on: "0000-00-00", by which
 * databases mean none, would be 30 November of the year before.
 */
export function parseDate(text: string) {
  const [, month = 1, day = 1, hour = 0, minute = 0, second = 0] = (numbers.exec(text) ?? []).map(Number);
  const isNone = month < 1 || month > 12 || day < 1 || day > 31 || hour > 24 || minute > 59 || second > 59;
  return isNone ? Number.NaN : Date.parse(text);
}

/** The local start of a day like 2026-03-02. Read as it stands, such a text is a moment in another time zone. */
export const toDay = (tanggal: string) => new Date(parseDate(`${tanggal}T00:00`));

/** A day like 2026-03-02 in the phone's own short form. */
export const toLocalDate = (tanggal: string) => toDay(tanggal).toLocaleDateString();

/** Noon of a day: anywhere in Indonesia its universal time names the same day, which midnight's does not. */
export const toInstant = (tanggal: string) => new Date(`${tanggal}T12:00`).toISOString();

const moment = /^(\d{4}-\d\d-\d\d)(?:[ T](\d\d?)(:\d\d)?(:\d\d)?(?:\.\d+)?)?(?:(Z)|([+-]\d\d):?(\d\d))?$/;

/**
 * A moment like "2026-03-02 5:07:30" in seconds since 1970; NaN for what is none. Servers write it with a blank or a "T",
 * mostly without a zone, and phones read such texts differently from browsers. A day alone is its first moment.
 */
export function readSeconds(text: string) {
  const [, day, hour = '0', minute = ':00', second = ':00', utc = '', zone, zoneMinutes] =
    moment.exec(text.trim()) ?? [];
  return parseDate(`${day}T${hour.padStart(2, '0')}${minute}${second}${zone ? `${zone}:${zoneMinutes}` : utc}`) / 1000;
}

/** The same as a date, which is invalid for what is none. */
export const readMoment = (text: string) => new Date(readSeconds(text) * 1000);

/** The day before one like 2026-03-02. */
export function dayBefore(tanggal: string) {
  const day = toDay(tanggal);
  day.setDate(day.getDate() - 1);
  return _getTanggal(day);
}

/** The month or the year up to yesterday, by `_getStartMtd` or `_getStartYtd`. On its first day, it is the whole one before. */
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

/** 07:05 */
export const getWaktu = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;

/** 7:05 AM */
export const getWaktu12 = (date: Date) =>
  `${date.getHours() % 12 || 12}:${two(date.getMinutes())} ${date.getHours() < 12 ? 'AM' : 'PM'}`;

/** The local day of a moment: Selasa, 5 Agustus 2025, or Sel, 5 Agu 2025 with 3 `letters`; "-" for what is no moment. */
export function formatLongDate(moment: string, letters?: number) {
  const date = readMoment(moment);
  const hari = namaHari[date.getDay()];
  if (!hari) return '-';
  const bulan = namaBulan[date.getMonth()]?.slice(0, letters);
  return `${hari.slice(0, letters)}, ${date.getDate()} ${bulan} ${date.getFullYear()}`;
}

/** The same with its time: Selasa, 5 Agustus 2025, 07:05. */
export function formatLongDateTime(moment: string) {
  const day = formatLongDate(moment);
  return day === '-' ? day : `${day}, ${getWaktu(readMoment(moment))}`;
}

/** The local time of a moment in short: 5 Agu 07:05, or 5 Agu 2025 07:05; "-" for what is no moment. */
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

/** In English: 07 Mar 2025; "" for what is no date: staff without a permit have null as its validity. */
export function formatDate(value: Date | number | string | null | undefined) {
  const date = new Date(typeof value === 'string' ? parseDate(value) : value || Number.NaN);
  return Number.isNaN(date.getTime())
    ? ''
    : `${two(date.getDate())} ${monthName[date.getMonth()]} ${date.getFullYear()}`;
}

/** In Indonesian: Senin, 3 Feb 2025, or in short Sen 3 Feb '25, for a day like 2025-02-03. What is no date stays as it came. */
export function formatTanggal(tanggal: string, isShort = false) {
  const day = toDay(tanggal);
  const hari = namaHari[day.getDay()];
  if (!hari) return tanggal;
  const date = `${day.getDate()} ${namaBulan[day.getMonth()]?.slice(0, 3)}`;
  const year = String(day.getFullYear());
  return isShort ? `${hari.slice(0, 3)} ${date} '${year.slice(-2)}` : `${hari}, ${date} ${year}`;
}
