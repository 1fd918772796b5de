import { tailwindColors } from '@/theme/tailwindColors';
import { _getTanggal } from '@/utils/date';

/** Days, whatever their hour: none, the first one alone, or both. The last one is never before the first. */
export type DateRange = { start?: Date; end?: Date };

/** From now on for seven days. */
export function nextSevenDays(): DateRange {
  const start = new Date();
  const end = new Date(start);
  end.setDate(end.getDate() + 7);
  return { start, end };
}

/** The six weeks that show a month, each from a Sunday. */
export const weeksAround = (month: Date) => {
  const first = new Date(month.getFullYear(), month.getMonth(), 1);
  const days = Array.from(
    { length: 42 },
    (_, place) => new Date(first.getFullYear(), first.getMonth(), 1 - first.getDay() + place),
  );
  return Array.from({ length: 6 }, (_, week) => days.slice(7 * week, 7 * week + 7));
};

/** What a range becomes when a day is tapped. The second day ends it, or begins it where it is earlier. */
export function withDay({ start, end }: DateRange, day: Date): DateRange {
  if (!start || end) return { start: day };
  return _getTanggal(day) < _getTanggal(start) ? { start: day, end: start } : { start, end: day };
}

/** What lies behind a day. */
export function generateBackgroundBoard({ start, end }: DateRange, date: Date) {
  const [day, first, last] = [date, start, end].map((date) => date && _getTanggal(date));
  if (!day || !first) return 'white';
  if (day === first || day === last) return tailwindColors.blue400;
  return last && day > first && day < last ? tailwindColors.blue100 : 'white';
}
