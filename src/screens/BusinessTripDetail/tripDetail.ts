import type { Amount } from '@/services/ess/trips';
import { formatCurrency } from '@/utils/number';

export const tones = { green: '#16A34A', yellow: '#CA8A04', red: '#DC2626', blue: '#2563EB' };

const rules: [words: RegExp, color: string][] = [
  [/complete|approved/i, tones.green],
  [/progress|waiting/i, tones.yellow],
  [/reject|cancel/i, tones.red],
];

/** The first rule that holds counts. */
export const statusColor = (status: string) => rules.find(([words]) => words.test(status))?.[1] ?? tones.blue;

/** Rp 1.500.000; "-" for nothing. What an employee has typed and is no number stays as it came. */
export function formatIDR(value: Amount) {
  if (value === null) return '-';
  const amount = Number(value);
  return Number.isNaN(amount) ? String(value) : formatCurrency(amount);
}

/** Another dash than for what is missing: nobody has corrected anything. */
export const correctionText = (correction: Amount) => (correction ? formatIDR(correction) : '—');
