import { FormatDate } from '@/utils/FormatDate';

/** 05/Jul/2024, or "-" for what is no date. */
export const describeDay = (date: unknown) =>
  (typeof date === 'string' && FormatDate.textDate(date).replaceAll(' ', '/')) || '-';
