/*
 * Turns the monthly rates into a sheet of formatted figures. One list of columns holds both the
 * layout and the way each cell is read from a month, so headings and cells can't get out of step.
 */
import type { Figure, FigureColumn, FigureSheet } from '@/utils/figures';
import { numberFormat } from '@/utils/number';
import type { MonthlyRates } from './incidentRates';

type Column = FigureColumn & { cell: (month: MonthlyRates) => Figure };

/** A title may take two lines. */
const columnOf = (title: string, width: number, value: (month: MonthlyRates) => number, decimals = 0): Column => ({
  title,
  width,
  cell: (month) => numberFormat(value(month), decimals),
});

/**
 * The order here is the order on screen, and every row is built by walking this same list.
 */
const columns: Column[] = [
  { title: 'MONTH', width: 80, align: 'left', isPinned: true, cell: ({ month }) => month },
  columnOf('MAIN\nWH', 64, ({ manpower }) => manpower.regularWorkingHour),
  columnOf('ADD\nWH', 56, ({ manpower }) => manpower.extraWorkingHour),
  columnOf('TTL\nWH', 64, ({ manpower }) => manpower.totalWorkingHour),
  columnOf('ACCUM\nTTL WH', 76, ({ cumWh }) => cumWh),
  columnOf('AFR', 48, ({ afr }) => afr, 1),
  {
    title: 'ACC\nAFR',
    width: 48,
    // The colour comes from the first month's plan, while PLAN AFR shows the month's own. With
    // plans 6 and then 4, a running rate of 5.00 is green beside a plan of 4.00.
    cell: ({ accAfr, textColor }) => ({ text: numberFormat(accAfr, 2), color: textColor }),
  },
  columnOf('TIFR', 48, ({ tifr }) => tifr, 1),
  columnOf('ACC\nTIFR', 48, ({ accTifr }) => accTifr, 1),
  columnOf('FTL', 32, ({ incident }) => incident.fatality),
  columnOf('LTI', 32, ({ incident }) => incident.lostTimeInjury),
  columnOf('MTI', 32, ({ incident }) => incident.medicalTreatmentInjury),
  columnOf('FAI', 32, ({ incident }) => incident.firstAidInjury),
  columnOf('PD', 32, ({ incident }) => incident.propertyDamage),
  columnOf('FIRE', 36, ({ incident }) => incident.fireCase),
  columnOf('NM', 36, ({ incident }) => incident.nearMiss),
  columnOf('INC', 32, ({ incItem }) => incItem),
  columnOf('ACC\nINC', 36, ({ cumIncident }) => cumIncident),
  columnOf('ACC\nNM', 36, ({ cumNearmiss }) => cumNearmiss),
  columnOf('PLAN\nAFR', 44, ({ planAfr }) => planAfr, 2),
];

/**
 * Without months the columns remain and there are no rows.
 */
export const toMonthlyTable = (sheData: MonthlyRates[]): FigureSheet => ({
  columns,
  rows: sheData.map((month) => columns.map(({ cell }) => cell(month))),
});
