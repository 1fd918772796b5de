import type { LeaveBalance } from '@/services/ess/leave';
import { _getTanggal } from '@/utils/date';
import { readDate } from '@/utils/FormatDate';

export type LeaveKind = 'lapangan' | 'tahunan' | 'seminarTraining' | 'besar' | 'istirahat';

/** The days of each kind, as typed. */
export type LeaveCounts = Record<LeaveKind, string>;

const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** What a typed count is worth: nothing is 0, and "2,5" is no number. */
function toCount(typed: string) {
  const text = typed.trim();
  if (!text) return 0;
  return DECIMAL.test(text) ? Number(text) : Number.NaN;
}

/** All days together; not a number while a count is none. */
export const calculateJumlahHariCuti = (counts: LeaveCounts) =>
  Object.values(counts).reduce((total, count) => total + toCount(count), 0);

/** Whether the days of one kind are more than the employee has, or no days at all. Without a balance even 0 is too much. */
export function validateJumlahHariCuti(kind: LeaveKind, counts: LeaveCounts, saldo: LeaveBalance, maxCuti: number) {
  const bounds: Partial<Record<LeaveKind, number | null>> = { lapangan: maxCuti, istirahat: 0, ...saldo };
  const bound = bounds[kind];
  if (bound === undefined) return false;
  const count = toCount(counts[kind]);
  return bound === null || !(count >= 0 && count <= bound);
}

const toDate = (moment: Date | string) => (typeof moment === 'string' ? readDate(moment) : moment);

/** The day in the calendar on which a moment lies: 2026-03-02. */
export const formatDateToString = (moment: Date | string) => _getTanggal(toDate(moment));

/** Three days from 30 January end on 1 February. A part of a day doesn't reach the next. "" while there is no total. */
export function calculateTanggalAkhirCuti(start: Date | string, total: number) {
  if (!Number.isFinite(total)) return '';
  const day = new Date(toDate(start));
  day.setDate(day.getDate() + Math.floor(total - 1));
  return formatDateToString(day);
}
