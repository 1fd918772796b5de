import { formatDate } from './date';

/** 07 Mar 2025; "" for what is missing or no date. */
function textDate(date: string | null | undefined) {
  // A date without a time zone is a day in the calendar: read as a moment, it would be another day west of Greenwich.
  const [, day] = /^(\d{4}-\d\d-\d\d)([T ][\d:.]*)?$/.exec(date ?? '') ?? [];
  return formatDate(day ? `${day}T00:00` : date);
}

export const FormatDate = { textDate };
