/*
 * Turns the monthly safety figures into the table's columns and rows, and adds up a month's
 * incidents for both table and chart.
 */
import type { SafetyPerformanceMonth } from '@/services/safetyAnalytics';
import { type FigureColumn, type FigureSheet, inFull, toFigure } from '@/utils/figures';

/** Near misses are among them. */
export const incidentsOf = ({ incident }: SafetyPerformanceMonth) =>
  Object.values(incident).reduce((total, count) => total + count, 0);

/**
 * In the order of the cells in toPerformanceSheet: a title added or moved here needs the same
 * change there, or figures end up under the wrong heading.
 */
const titles = [
  'Bulan',
  'Main wh',
  'Add wh',
  'Ttl wh',
  'Nm',
  'Pd',
  'Fire',
  'Fai',
  'Mti',
  'Lti',
  'Fty',
  'Ttl inc',
  'Pl afr',
  'Afr',
  'Tifr',
];

/**
 * Place 0 is falsy, so the month alone is pinned and aligned left; the figures are aligned right.
 */
const columns = titles.map(
  (title, place): FigureColumn => ({ title, width: 100, align: place ? 'right' : 'left', isPinned: !place }),
);

/** Hours are whole numbers; counts and rates are as exact as they came. */
export function toPerformanceSheet(months: readonly SafetyPerformanceMonth[]): FigureSheet {
  const rows = months.map((entry) => {
    const { month, year, manpower, incident, performance } = entry;
    // Fifteen cells for fifteen titles: the month, three hours, seven kinds of incident, their
    // total and three rates. A month "January" of 2026 reads "Jan 2026".
    return [
      `${month.slice(0, 3)} ${year}`,
      toFigure(manpower.regularWorkingHour),
      toFigure(manpower.extraWorkingHour),
      toFigure(manpower.totalWorkingHour),
      ...[
        incident.nearMiss,
        incident.propertyDamage,
        incident.fireCase,
        incident.firstAidInjury,
        incident.medicalTreatmentInjury,
        incident.lostTimeInjury,
        incident.fatality,
        incidentsOf(entry),
        performance.planAfr,
        performance.totalAfr,
        performance.totalTifr,
      ].map(inFull),
    ];
  });
  return { columns, rows };
}
