import type { Master, NewAdjustment } from '@/services/fin/adjustments';
import { _getTanggal } from '@/utils/date';
import type { ServerOption } from '@/utils/serverOption';

/** What the form holds: choices, and texts and days under the names by which they go up. */
export type Entries = Partial<Record<Master, ServerOption>> & Omit<NewAdjustment, Master | 'nrp'>;

export function noEntries(): Entries {
  const today = _getTanggal(new Date());
  return {
    chartAccount: '',
    period: today,
    accountName: '',
    originalAmount: '',
    adjustment: '',
    userId: '',
    costCenter: '',
    dateInpt: today,
    ref: '',
  };
}

/** The adjustment that the entries make, or nothing while one is missing. */
export function toNewAdjustment(entries: Entries, nrp: string): NewAdjustment | undefined {
  const { company, site, division, ...texts } = entries;
  if (!company || !site || !division || Object.values(texts).includes('')) return;
  return { company: company.name, site: site.name, division: division.name, ...texts, nrp };
}
