import { formatDate, namaBulan, parseDate } from './date';

/**
 * The moment of a server's date. One without a time zone is a day in the calendar: read as a moment, it would be another day
 * west of Greenwich.
 */
export function readDate(date: string | null | undefined) {
  const [, day] = /^(\d{4}-\d\d-\d\d)([T ][\d:.]*)?$/.exec(date ?? '') ?? [];
  return new Date(parseDate(day ? `${day}T00:00` : (date ?? '')));
}

/** 07 Mei 2025: the day of a server's date in universal time; "" for what is none. Without a time zone it names its day itself. */
export function toUtcTanggal(date: string) {
  const moment = new Date(parseDate(/^\d{4}-\d\d-\d\d([T ][\d:.]*)?$/.test(date) ? date.slice(0, 10) : date));
  const bulan = namaBulan[moment.getUTCMonth()];
  return bulan ? `${String(moment.getUTCDate()).padStart(2, '0')} ${bulan.slice(0, 3)} ${moment.getUTCFullYear()}` : '';
}

/** 07 Mar 2025; "" for what is missing or no date. */
const textDate = (date: string | null | undefined) => formatDate(readDate(date));

/** 7 Mei 2025, or 07 Mei 2025 with two `digits`; what is no date stays as it came. */
export function toTanggal(date: string, digits = 1) {
  const day = readDate(date);
  const bulan = namaBulan[day.getMonth()];
  return bulan ? `${String(day.getDate()).padStart(digits, '0')} ${bulan.slice(0, 3)} ${day.getFullYear()}` : date;
}

export const FormatDate = { textDate };
