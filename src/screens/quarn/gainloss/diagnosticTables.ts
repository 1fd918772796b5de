/*
 * Lays out an analysis as sheets of formatted cells, without working out new gains beyond sharing
 * a known total among the loaders. Most sheets are described by columns, each pairing a title with
 * a function for the cell of a loader and a finished total, which toSheet turns into rows. The
 * correction of the idle causes and the check of fleet against loaders have rows of another kind
 * and build their sheets themselves. Totals come from the analysis and are not added up from the
 * displayed cells, so rounding in the rows doesn't reach them.
 */
import { colors } from '@/theme/colors';
import { type Figure, type FigureSheet, toFigure, toSignedFigure } from '@/utils/figures';
import type { GainAnalysis, LoaderGainFigures } from './analysis';
import { effectColumns } from './summaryTables';

/** A title, what stands under it for each row, and for all of them. */
type Column<Row> = [title: string, cell: (row: Row) => Figure, total?: Figure];

/**
 * Turns columns into rows by calling every cell function for every row, so titles, cells and
 * totals can't differ in number. The first column is wider and left-aligned for the name. A column
 * without a total gets an empty cell, which keeps the later totals in their places. The shades
 * have one entry more than the rows, for the total: grey after one row, white after two.
 */
function toSheet<Row>(title: string, rows: Row[], columns: Column<Row>[]): FigureSheet {
  return {
    title,
    columns: columns.map(([title], index) =>
      index === 0 ? { title, width: 60, align: 'left' } : { title, width: 52 },
    ),
    rows: rows.map((row) => columns.map(([, cell]) => cell(row))),
    total: columns.map(([, , total = '']) => total),
    shades: [...rows.map(() => ''), rows.length % 2 === 1 ? colors.lightGrey : colors.white], // as if it were one more row
  };
}

/**
 * For a column that holds only a total, such as the untitled last one of LOADER'S EWH GAIN.
 */
const nothing = () => '';

/**
 * Twelve tables that follow the analysis loader by loader. Some titles don't fit what stands under them; the same figures
 * stand under the right ones in another table.
 */
export function toDiagnosticTables(all: GainAnalysis): FigureSheet[] {
  const { loaders, tableDecimals } = all;
  const text = (value: number) => toFigure(value, tableDecimals);
  // The analysis keeps ratios as fractions, so 0.8 is shown as 80.0. The result has no sign
  // colour; a figure that may turn red has to go through signed, with its own factor of 100.
  const percent = (fraction: number) => text(fraction * 100);
  /** Red where the deciding figure is below 0: as a rule the one that is shown. */
  const signed = (value: number, deciding = value, decimals = tableDecimals) =>
    toSignedFigure(value, decimals, deciding < 0);
  /** A loader's share of a gain, by how much of something else is its own. */
  const share = (own: number, ofAll: number, gain: number, deciding = own) => signed((own / ofAll) * gain, deciding, 1);

  const { loaderGainPrdtyTotal, loaderGainUaTotal, loaderGainPaTotal } = all;
  // Formatted once, because several tables end in the same UA or PA gain. The tables that use
  // share split exactly these amounts, so their rows add up to this figure apart from rounding.
  const totalGainUa = signed(loaderGainUaTotal);
  const totalGainPa = signed(loaderGainPaTotal);
  // In the example 80 / 90 gives 88.9%. The PA table shows this ratio less 1 as its total
  // deviation, -11.1, while the loader above it has the difference in points, -10.0.
  const paRatio = all.fleetPaAct / all.fleetPaPlan; // plain, unlike the one that the gains are made of
  // Uses uaActHm, whereas the UA and EWH tables by loader show fleetUaAct as the actual. In the
  // example 75 / 80 gives 93.8% and a change of -6.3.
  const uaRatioHm = all.uaActHm / all.fleetUaPlan;
  // Gives a table one row per loader, in the order of the analysis.
  const perLoader = (title: string, columns: Column<LoaderGainFigures>[]) => toSheet(title, loaders, columns);
  // Has to be spread after perLoader, or the shades from toSheet would win. It holds one entry per
  // loader and none for the total.
  const unstriped = { shades: loaders.map(() => colors.white) };

  // The order is relied on by the tests, which pick some tables by index. A share is own / ofAll *
  // gain: a loader with -57.6 of an idle gain of -57.6 takes all of the -32.0. Its colour follows
  // the loader's own part, because dividing by a negative total turns the sign round. The downtime
  // table decides by the PA ratio instead, red where the actual is below the plan.
  return [
    perLoader("LOADER'S PRODUCTIVITY GAIN", [
      ['CN', (row) => row.loader, 'TOTAL'],
      ['PLAN', (row) => text(row.prdtyPlan)],
      ['ACTUAL', (row) => text(row.prdty)],
      ['DEV', (row) => signed(row.prdtyDev)],
      ['GAIN', (row) => signed(row.gainPrdty), signed(loaderGainPrdtyTotal)],
      [
        'WEIGHTED GAIN',
        (row) => signed(row.weightedGainPrdty),
        signed(all.weightedGainPrdtyTotal, loaderGainPrdtyTotal),
      ],
    ]),
    perLoader("LOADER'S PA GAIN", [
      ['CN', (row) => row.loader, 'TOTAL'],
      ['PLAN', (row) => percent(row.paPlan), percent(all.fleetPaPlan)],
      ['ACTUAL', (row) => percent(row.pa), percent(all.fleetPaAct)],
      ['DEV', (row) => signed(row.paDev * 100), percent(paRatio - 1)],
      ['GAIN', (row) => signed(row.gainPa), totalGainPa],
      ['WEIGHTED GAIN', (row) => signed(row.weightedGainPa, row.gainPa), signed(all.weightedGainPaTotal)],
    ]),
    perLoader("LOADER'S UA GAIN", [
      ['CN', (row) => row.loader, 'TOTAL'],
      ['PLAN', (row) => percent(row.uaPlan), percent(all.fleetUaPlan)],
      ['ACTUAL', (row) => percent(row.ua), percent(all.fleetUaAct)],
      ['DEV', (row) => signed(row.uaDev * 100)],
      ['GAIN', (row) => signed(row.gainUa), totalGainUa],
      [
        'WEIGHTED GAIN',
        (row) => signed(row.weightedGainUa, row.gainUa),
        signed(all.weightedGainUaTotal, loaderGainUaTotal),
      ],
    ]),
    toCorrectionTable(all),
    perLoader("LOADER'S EWH GAIN", [
      ['CN', (row) => row.loader, 'TOTAL'],
      ['PLAN', (row) => text(row.ewh_plan), percent(all.fleetUaPlan)],
      ['ACTUAL', (row) => text(row.calcEwh), percent(all.fleetUaAct)],
      ['DEV', (row) => signed(row.changeEwh)],
      ['GAIN', (row) => percent(row.pa / row.paPlan)],
      ['WEIGHTED GAIN', (row) => signed(row.gainEwh)],
      ['', nothing, signed(all.loaderGainEwhTotal)],
    ]),
    perLoader("LOADER'S DOWNTIME GAIN", [
      ['CN', (row) => row.loader, 'TOTAL'],
      ['PLAN', (row) => text(row.downtime_plan), text(all.downtimePlanTotal)],
      ['ACTUAL', (row) => text(row.downtime), text(all.downtimeActTotal)],
      ['CHG%', (row) => signed(row.downtime_plan - row.downtime), toFigure(all.downtimeDev, 2)],
      [
        'PA ACH %',
        (row) => share(row.downtime_plan - row.downtime, all.downtimeDev, all.fleetGainPa, row.pa / row.paPlan - 1),
        text(all.fleetGainPa),
      ],
      ['GAIN %', (row) => signed(row.gainPa), totalGainPa],
    ]),
    toCheckTable(all),
    perLoader("LOADER'S IDLE GAIN", [
      ['CODE NUMBER', (row) => row.loader, 'SUBTOTAL'],
      ['IDL PLAN', (row) => text(row.calcIdlePlan), text(all.loaderIdlePlanTotal)],
      ['IDL ACT', (row) => text(row.calcIdleAct), text(all.loaderIdleActTotal)],
      ['ORI DEV', (row) => signed(row.calcIdleDev), signed(all.loaderIdleDevTotal)],
      ['IDLE GAIN', (row) => signed(row.gainIdle), signed(all.loaderGainIdleTotal)],
      ['UA GAIN', (row) => share(row.gainIdle, all.loaderGainIdleTotal, loaderGainUaTotal), totalGainUa],
    ]),
    {
      ...perLoader('IDLE BY LOADERS', [
        ['CN', (row) => row.loader, 'TOTAL'],
        ['MOHH', (row) => text(row.mohh), text(all.mohhTotal)],
        ['EWH PL', (row) => text(row.calcIdlePlan), text(all.ewhPlanTotal)],
        ['WH', (row) => text(row.calcIdleAct), text(all.ewhActTotal)],
        ['WH DEV ', (row) => signed(row.calcIdleDev), text(all.ewhActTotal - all.ewhPlanTotal)],
        ['IDL PLAN', (row) => signed(row.gainIdle), text(all.loaderIdlePlanTotal)],
        ['IDLE', (row) => signed(row.gainRatio, row.gainIdle), text(all.loaderIdleActTotal)],
        ['IDLE DEV', nothing, signed(all.loaderIdleDevTotal)],
        ['UA GAIN', nothing, signed(all.loaderGainIdleTotal)],
      ]),
      isFramed: true,
    },
    perLoader('UA GAIN ', [
      ['CN', (row) => row.loader, 'TOTAL'],
      ['PROD PLAN', (row) => text(row.production_plan), text(all.productionPlanTotal)],
      ['UA PL', (row) => percent(row.uaPlan), percent(all.fleetUaPlan)],
      ['UA ACT', (row) => percent(row.ua), percent(all.uaActHm)],
      ['UA ACH %', (row) => percent(row.ua / row.uaPlan), percent(uaRatioHm)],
      ['CHG %', (row) => signed(row.changeUa * 100), signed((uaRatioHm - 1) * 100)],
      ['PA ACH %', (row) => percent(row.pa / row.paPlan), percent(paRatio)],
      ['UA GAIN', (row) => signed(row.gainUa), totalGainUa],
    ]),
    {
      ...perLoader('EWH GAIN', [
        ['CN', (row) => row.loader, 'SUBTOTAL'],
        ['EWH PLAN', (row) => text(row.ewh_plan), text(all.ewhPlanTotal)],
        ['EWH ACT', (row) => text(row.calcEwh), text(all.ewhActTotal)],
        ['EWH DEV', (row) => signed(row.calcEwhDev), signed(all.ewhDevTotal)],
        ['INDL GAIN', (row) => signed(row.gainEwh), signed(all.loaderGainEwhTotal)],
        ['ADJ GAIN', (row) => share(row.gainEwh, all.loaderGainEwhTotal, loaderGainUaTotal), totalGainUa],
      ]),
      ...unstriped,
    },
    {
      ...perLoader('AH GAIN', [
        ['', (row) => row.loader, 'SUBTOTAL'],
        ['', (row) => text(row.calcAhPlan), text(all.ahPlanTotal)],
        ['', (row) => text(row.calcAhAct), text(all.ahActTotal)],
        ['', (row) => signed(row.calcAhDev), signed(all.ahDevTotal)],
        ['', (row) => signed(row.gainAh), signed(all.loaderGainAhTotal)],
        ['', (row) => share(row.gainAh, all.loaderGainAhTotal, loaderGainPaTotal), totalGainPa],
      ]),
      ...unstriped,
    },
  ];
}

/** How the UA gain is shared out among the idle causes once their hours have been corrected. */
function toCorrectionTable(all: GainAnalysis): FigureSheet {
  const text = (value: number) => toFigure(value, all.tableDecimals);
  const signed = (value: number) => toSignedFigure(value, all.tableDecimals);
  // Rows are left out by gain but show correctedGain, so the two must not be swapped. The subtotal
  // comes from the analysis and still counts the hours of the causes left out. In the example RAIN
  // has -64 and SLIPPERY 32, which together make the UA gain of -32.
  return {
    title: `NON ZERO GAIN CORRECTION ${toFigure(all.nonZeroGainCorrection)}`,
    columns: [
      { title: 'IDLE DESCRIPTION', width: 120, align: 'left' },
      { title: 'PLAN(HRS)', width: 52, align: 'center' },
      { title: 'ACT(HRS)', width: 52 },
      { title: 'DEV(HRS)', width: 52 },
      { title: 'GAIN(BCM)', width: 52 },
    ],
    rows: all.corrections
      .filter(({ gain }) => gain !== 0)
      .map(({ label, correctedPlan, adjIdleAct, correctedDev, correctedGain }) => [
        label,
        text(correctedPlan),
        text(adjIdleAct),
        signed(correctedDev),
        signed(correctedGain),
      ]),
    total: [
      'SUBTOTAL',
      text(all.correctedPlanTotal),
      text(all.adjActTotal),
      signed(all.correctedDevTotal),
      signed(all.correctionGainTotal),
    ],
  };
}

/** The fleet's gains beside the sums of the loaders'. */
function toCheckTable(all: GainAnalysis): FigureSheet {
  // The empty first cell fills the ID column of effectColumns. An exact 0 is left blank, which
  // lets the helpers below pass 0 for whatever a row doesn't have. Plan and actual are plain;
  // deviation and gain can be red.
  const toRow = (desc: string, plan: number, act: number, dev: number, gain: number, digit: number) => [
    '',
    desc,
    ...[plan, act, dev, gain].map((value, index) =>
      value === 0 ? '' : index < 2 ? toFigure(value, digit) : toSignedFigure(value, digit),
    ),
  ];
  // The deviation is actual less plan unless given. Delay and downtime pass plan less actual, so
  // that more lost hours come out negative: 18 - 20 = -2.
  const hours = (desc: string, plan: number, act: number, dev = act - plan, digit = 1) =>
    toRow(desc, plan, act, dev, 0, digit);
  // Only the last cell is filled, and a gain of exactly 0 leaves just the description.
  const gain = (desc: string, value: number) => toRow(desc, 0, 0, 0, value, 1);

  const { idlePlanTotal, idleActTotal, fleetPaPlan, fleetPaAct } = all;
  // Renamed to keep the delay summed from the loaders apart from the idle totals in the row above
  // it.
  const { loaderIdlePlanTotal: calculatedPlan, loaderIdleActTotal: calculatedAct } = all;
  // Each MAIN row stands beside its SUM row so that both can be compared, as -64.0 with -64.0 for
  // PA. Decimals are fixed here, two for PA and one elsewhere, and don't follow tableDecimals.
  // MOHH has one total for plan and actual, so its deviation stays blank.
  return {
    title: 'GAIN CHECKING',
    columns: effectColumns,
    rows: [
      hours('PRODUCTION BY LOADER', all.productionPlanTotal, all.productionActTotal),
      hours('MOHH BY LOADER', all.mohhTotal, all.mohhTotal),
      hours('EWH BY LOADER', all.ewhPlanTotal, all.ewhActTotal),
      hours('ORIGINAL DELAY BY LOADER', idlePlanTotal, idleActTotal, idlePlanTotal - idleActTotal),
      hours('CALCULATED DELAY BY LOADER', calculatedPlan, calculatedAct, calculatedPlan - calculatedAct),
      gain('MAIN UA GAIN', all.fleetGainUa),
      gain('SUM UA GAIN', all.loaderGainUaTotal),
      gain('SUM EWH GAIN', all.sumEwhGain),
      hours('DOWNTIME BY LOADER', all.downtimePlanTotal, all.downtimeActTotal, all.downtimeDev),
      hours('PA BY LOADER', fleetPaPlan * 100, fleetPaAct * 100, (fleetPaAct - fleetPaPlan) * 100, 2),
      gain('MAIN PA GAIN', all.fleetGainPa),
      gain('SUM PA GAIN', all.loaderGainPaTotal),
      hours('PRODUCTIVITY', all.fleetPrdtyPlan, all.checkPrdtyAct),
      gain('MAIN PRODUCTIVITY GAIN', all.fleetGainPrdty),
      gain('SUM PRODUCTIVITY GAIN', all.loaderGainPrdtyTotal),
    ],
  };
}
