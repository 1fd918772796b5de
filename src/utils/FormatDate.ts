import { formatDate, namaBulan } from './date';

/**
 * The moment of a server's date. One without a time zone is a day in the calendar: read as a moment, it would be another day
 * west of Greenwich.
 */
export function readDate(date: string | null | undefined) {
  const [, day] = /^(\d{4}-\d\d-\d\d)([T ][\d:.]*)?$/.exec(date ?? '') ?? [];
  return new Date((day ? `${day}T00:00` : date) || Number.NaN);
}

/** 07 Mar 2025; "" for what is missing or no date. */
const textDate = (date: string | null | undefined) => formatDate(readDate(date));

/** 7 Mei 2025; what is no date stays as it came. */
export function toTanggal(date: string) {
  const day = readDate(date);
  const bulan = namaBulan[day.getMonth()];
  return bulan ? `${day.getDate()} ${bulan.slice(0, 3)} ${day.getFullYear()}` : date;
}

export const FormatDate = { textDate };
