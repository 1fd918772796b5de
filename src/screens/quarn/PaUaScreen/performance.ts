import type { PaUaModelRow } from '@/services/quarn/machinePerformance';
import { type Figure, type FigureColumn, fitColumns, inFull, toSignedFigure } from '@/utils/figures';
import { sumOf } from '@/utils/number';
import { AppExt } from '@/utils/rupiah';

/** How many days a period has, the first and the last one included. */
export const elapse = (start: string, end: string) => (Date.parse(end) - Date.parse(start)) / 86_400_000 + 1;

export type PaUaRow = PaUaModelRow & { unitDays: number };

/** The report's rows as the tables take them. `ewd` is the day count of what the report was asked for. */
export const toRows = (data: PaUaModelRow[], ewd: number) =>
  data.map((row): PaUaRow => ({ ...row, model: row.model.slice(0, 8), unitDays: ewd * row.total_unit }));

type Hours = Omit<PaUaRow, 'type' | 'model'>;

/**
 * With them, in percent, how much of its hours equipment was available, and in use of those; then the hours that a unit worked
 * in a day. What has nothing to be divided by is left out.
 */
export type Performance = Hours & { pa?: number; ua?: number; ewh?: number };

function performanceOf(hours: Hours): Performance {
  const { mohh, hm_opr, dt_all, unitDays } = hours;
  if (!mohh) return hours;
  const share = (part: number, whole: number, scale = 1) => (whole > 0 ? (part / whole) * scale : undefined);
  return {
    ...hours,
    pa: share(mohh - dt_all, mohh, 100),
    ua: hm_opr ? share(hm_opr, mohh - dt_all, 100) : 0,
    ewh: share(hm_opr, unitDays),
  };
}

const columns: FigureColumn[] = [
  { title: 'Model', width: 56, align: 'left' },
  { title: 'QTY', width: 24 },
  { title: 'MOHH', width: 34 },
  { title: 'WH', width: 34 },
  { title: 'DOWN', width: 36 },
  { title: '% PA', width: 28 },
  { title: '% UA', width: 28 },
  { title: 'EWH', width: 32 },
];

/** A sum shows its zeros, has other targets, and is held against them as it reads. */
export function toCells(name: string, performance: Performance, isSum = false): Figure[] {
  const { total_unit, mohh, hm_opr, dt_all, pa, ua, ewh } = performance;
  const hours = (value: number) => (value || isSum ? AppExt.toRupiah(value) : '');
  function rate(value: number | undefined, decimals: number, target: number) {
    if (value === undefined) return '';
    const rounded = Number(value.toFixed(isSum ? decimals : 6)); // 90 % can come out as 89.99999999999999
    return toSignedFigure(value, decimals, rounded < target);
  }
  return [
    name,
    inFull(total_unit),
    ...[mohh, hm_opr, dt_all].map(hours),
    rate(pa, 1, 90),
    rate(ua, 1, isSum ? 58 : 57.778),
    rate(ewh, 2, isSum ? 13.87 : 12.4),
  ];
}

/** The lines of one type's table, and what they come to. Models without a unit count for nothing. */
export function tableOf(data: PaUaRow[], type: string) {
  const rows = data.filter((row) => row.type === type && row.total_unit > 0);
  return {
    rows: rows.map((row) => toCells(row.model, performanceOf(row))),
    subTotal: performanceOf({
      total_unit: sumOf(rows, 'total_unit'),
      mohh: sumOf(rows, 'mohh'),
      hm_opr: sumOf(rows, 'hm_opr'),
      dt_all: sumOf(rows, 'dt_all'),
      unitDays: sumOf(rows, 'unitDays'),
    }),
  };
}

/** The types of equipment that have a table, in their order. */
export const types = ['LOADER', 'HAULER', 'SUPPORT', 'DRILL', 'PUMP'];

/** The same for all tables and for their titles, which so stay in line: they hold the longest figures of any type. */
export function columnsFor(data: PaUaRow[], fontSize: number) {
  const lines = types.flatMap((type) => {
    const { rows, subTotal } = tableOf(data, type);
    return [...rows, toCells('SUBTOTAL', subTotal, true)];
  });
  return fitColumns(columns, lines, fontSize);
}
