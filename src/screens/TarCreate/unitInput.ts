import type { DataUnitDetail } from '@/services/fin/technicalReports';

/** What the user says of the unit. The readings are texts for as long as they are typed. */
export type TarUnitInput = { date: Date; hourMeter: string; odoMeter: string };

export const newUnitInput = (): TarUnitInput => ({ date: new Date(), hourMeter: '0', odoMeter: '0' });

/** Why a report can't state this hour meter, or nothing. Both bounds belong to what it can. */
export function refuseHourMeter(hourMeter: string, { min_hm, max_hm }: Pick<DataUnitDetail, 'min_hm' | 'max_hm'>) {
  const reading = hourMeter.trim() ? Number(hourMeter) : Number.NaN;
  const isOutside = Number.isNaN(reading) || reading < Number(min_hm) || reading > Number(max_hm || 'Infinity');
  return isOutside ? `Hour meter diterima min ${min_hm} dan max ${max_hm}` : undefined;
}
