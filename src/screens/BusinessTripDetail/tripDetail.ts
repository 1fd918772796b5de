import type { Amount } from '@/services/ess/trips';
import { formatCurrencyOrText } from '@/utils/rupiah';

export const tones = { green: '#16A34A', yellow: '#CA8A04', red: '#DC2626', blue: '#2563EB' };

const rules: [words: RegExp, color: string][] = [
  [/complete|approved/i, tones.green],
  [/progress|waiting/i, tones.yellow],
  [/reject|cancel/i, tones.red],
];

/** The first rule that holds counts. */
export const statusColor = (status: string) => rules.find(([words]) => words.test(status))?.[1] ?? tones.blue;

/** Another dash than for what is missing: nobody has corrected anything. */
export const correctionText = (correction: Amount) => (correction ? formatCurrencyOrText(correction) : '—');
