/*
 * Sums up production and hours of the loaders over a span of days and sets them against the plan.
 * Regular loaders make up the main part, row by row and in total, while additional ones count only
 * in the extra part. The older flat form is derived from the same report, so both always agree on
 * the figures they share.
 */
import { causeOf, causes } from './causes.ts';
import { type Loader, loaders, type MineBook, sumOf } from './mineBook.ts';

/** Production against plan with the hours of every loader and cause, for the current analysis and for the older one. */
export function gainLossReport(book: MineBook, start: string, end: string, pit = 'All') {
  // The plan of fleets and working days is measured by the number of these days, and an empty span
  // is kept from dividing by zero below.
  const days = book.daysBetween(start, end);
  // 'All' is accepted in any case, but the name of a pit must match exactly.
  const isAsked = (loader: Loader) => pit.toLowerCase() === 'all' || loader.pit === pit;
  const worksOf = (isAdditional: boolean) =>
    loaders
      .filter((loader) => isAsked(loader) && Boolean(loader.isAdditional) === isAdditional)
      .map((loader) => book.workOf(loader, days));

  // Kept beside the rows, because the idle minutes by cause are needed again further down and the
  // rows carry only the figures.
  const works = worksOf(false);
  const rows = works.map(({ figures }) => ({
    ...figures,
    ewh: figures.hm_opr,
    ewh_daily: figures.hm_opr / (days.length || 1),
    prdty_plan: (figures.production_plan / (figures.ewh_plan || 1)) * days.length,
  }));
  const additional = worksOf(true).map(({ figures }) => figures);
  const mohh = sumOf(rows, (row) => row.mohh);
  const ewh = sumOf(rows, (row) => row.hm_opr);
  // Planned minutes per loader day become hours over the span: mohh / 24 is the number of loader
  // days, so the plan is plan * mohh / 1440, and dividing by 14.4 first lets it be rounded to two
  // decimals. With mohh at 240, 'Rain' gives 24 * 240 / 14.4 = 400, thus 4 hours. Actual idle time
  // is summed in minutes and divided by 60.
  return {
    main: {
      mohh,
      downtime: sumOf(rows, (row) => row.downtime),
      wh: sumOf(rows, (row) => row.wh),
      hm_opr: ewh,
      ewh,
      plan_ewh: sumOf(rows, (row) => row.ewh_plan),
      idledelay_all: sumOf(rows, (row) => row.idledelay),
      idledelay_nonOB: 0,
      plan_idledelay: sumOf(rows, (row) => row.idledelay_plan),
      produksi: sumOf(rows, (row) => row.production),
      plan_produksi: sumOf(rows, (row) => row.production_plan),
      plan_ewd: days.length,
      plan_fleet: rows.length * days.length,
      total_actual_fleet: mohh / 24,
      loaders: rows,
      idle_delay: causes.map(({ id, code, label, plan }) => ({
        id,
        code,
        label,
        plan: Math.round((plan * mohh) / 14.4) / 100,
        act: sumOf(works, ({ idle }) => (idle[id] ?? 0) / 60),
      })),
    },
    extra: {
      produksi: sumOf(additional, ({ production }) => production),
      wh: sumOf(additional, ({ wh }) => wh),
      ewh: sumOf(additional, ({ hm_opr }) => hm_opr),
    },
  };
}

/** The oldest form of the same: one record with some of the causes by name. */
export function flatGainLoss(book: MineBook, start: string, end: string) {
  const { main } = gainLossReport(book, start, end);
  // The id of a cause is also its position in idle_delay, as both follow the order of the causes.
  // An unknown label throws in causeOf instead of passing as 0.
  const hoursOf = (label: Parameters<typeof causeOf>[0], side: 'plan' | 'act' = 'act') =>
    main.idle_delay[causeOf(label).id]?.[side] ?? 0;
  return {
    mohh: main.mohh,
    downtime: main.downtime,
    hm_opr: main.hm_opr,
    produksi: main.produksi,
    plan_produksi: main.plan_produksi,
    plan_prdty: main.plan_produksi / (main.plan_ewh || 1),
    plan_rain: hoursOf('Rain', 'plan'),
    idle_rain: hoursOf('Rain'),
    plan_slippery: hoursOf('Slippery', 'plan'),
    idle_slippery: hoursOf('Slippery'),
    delay_bd_matching_fleet: hoursOf('BD Matching Fleet'),
    delay_wait_hauler: hoursOf('Wait Hauler'),
    delay_prepare_disposal: hoursOf('Prepare Disposal'),
    delay_sholat_toilet_fatigue: hoursOf('Sholat, Toilet, Fatigue'),
    delay_wait_opt: hoursOf('Wait Operator'),
    delay_prepare_front: hoursOf('Prepare Front'),
  };
}
