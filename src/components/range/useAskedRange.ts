import { useState } from 'react';
import { _getTanggal } from '@/utils/date';
import type { Period } from '../useAskedPeriod';
import type { DateRange } from './dateRange';

const periodOf = ({ start, end }: DateRange): Period | undefined =>
  start && end && { start: _getTanggal(start), end: _getTanggal(end) };

/**
 * The days to ask for: those of a range as soon as both are chosen, and until the next range has both. Load with `[asked]`.
 * Without `follows` they stay those of the range that came first.
 */
export function useAskedRange(range: DateRange, follows = true) {
  const [asked, setAsked] = useState(() => ({ range, period: periodOf(range) }));
  if (follows && range !== asked.range) setAsked({ range, period: periodOf(range) ?? asked.period });
  return asked.period;
}
