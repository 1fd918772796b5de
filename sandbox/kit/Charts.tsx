/*
 * Shows the chart, pie, figure table and period components with fixed data, one example for each
 * way of drawing them. The series and axes are built once at module level and joined only in the
 * JSX, so the positions in a series have to match the range and ticks of the axis it is paired
 * with. The data includes zeros, negative heights and missing numbers on purpose-built scales.
 * Only the period examples hold state.
 */
import { useState } from 'react';
import type { Axis } from '@/components/chart/Chart';
import { roundAxis } from '@/components/chart/outline';
import type { Bar, Series } from '@/components/chart/Shape';
import { Chart, FigureTable, PeriodRow, Pie, Text, useAskedPeriod } from '@/components/kit';
import EChartTest from '@/screens/older/quarn/EChartTest';
import { colors } from '@/theme/colors';
import { monthName } from '@/utils/date';
import { type FigureSheet, toSignedFigure } from '@/utils/figures';
import { Example, Examples } from './Example';

const hours = ['06', '07', '08', '09', '10', '11', '12'];
/**
 * One figure for each entry in hours, by position. The zero at 08 still gets a bar and a label.
 */
const produced = [512, 640, 0, 388, 701, 655, 590];

/**
 * Two points are enough for a level line: it runs from x 1 to x 7 at 600, the centres of the first
 * and last bars.
 */
const target = [1, hours.length].map((x) => ({ x, y: 600 }));
const withTarget: Series[] = [
  {
    type: 'bars',
    width: 14,
    radius: 4,
    color: '#487eb0',
    bars: produced.map((height, hour): Bar => ({ at: hour + 1, height, label: String(height) })),
  },
  { type: 'line', points: target, color: 'grey', lineWidth: 3, opacity: 0.3 },
];
/**
 * A bridge from plan to actual, where each base is the level at which the previous bar ended: 420
 * - 60 = 360, then 360 + 25 = 385, the height of the last bar. Changing one step means changing
 * the bases and heights after it.
 */
const floating: Series[] = [
  {
    type: 'bars',
    width: 18,
    bars: [
      { at: 1, height: 420, color: '#7f8fa6' },
      { at: 2, base: 420, height: -60, color: 'red' },
      { at: 3, base: 360, height: 25, color: '#A3CB38' },
      { at: 4, height: 385, color: '#40739e' },
    ],
  },
];
/**
 * Counts x from 0, unlike the bars above, which start at 1. The 0 lies far below the payload axis,
 * which starts from 90, and the last value is no number at all.
 */
const days = [98, 104, 101, 0, 109, 107, Number.NaN].map((y, x) => ({ x, y }));
/**
 * The level line at 105 spans x 0 to 6, the same stretch as the seven days.
 */
const trend: Series[] = [
  {
    type: 'area',
    points: days,
    isSmooth: true,
    color: '#0984e3',
    fill: [
      { color: '#0984e3', opacity: 0.6 },
      { color: '#dfe6e9', opacity: 0.1 },
    ],
  },
  { type: 'line', points: [0, 6].map((x) => ({ x, y: 105 })), color: 'green' },
];
/**
 * One name for each point in days; the index is the tick's position.
 */
const classes = ['< 80 ton', '80 - 85', '85 - 90', '90 - 95', '95 - 100', '100 - 105', '> 105 ton'];

/**
 * Heights repeat in a pattern between 20 and 49, which stays within the rates axis up to 50. At
 * position 5, for example, 35 % 30 = 5 gives 25.
 */
const months = Array.from({ length: 36 }, (_, at) => ({ at, height: 20 + ((at * 7) % 30) }));
/**
 * Position 13 becomes the second month of 2025: 13 % 12 = 1 and 2024 + 1.
 */
const monthNames = months.map(({ at }) => ({ at, text: `${monthName[at % 12]} ${2024 + Math.floor(at / 12)}` }));
const monthly: Series[] = [{ type: 'bars', bars: months, width: 6, color: '#40739e' }];

/**
 * Bar axes reach half a step beyond the first and last position, such as 0.5 to 7.5 for seven
 * hours, so that the outer bars aren't centred on the edge. The classes and months run exactly
 * from first to last position. With satisfies, each entry is checked as an Axis while its name
 * stays known to the type checker.
 */
const axes = {
  hours: { range: [0.5, hours.length + 0.5], ticks: hours.map((text, hour) => ({ at: hour + 1, text })) },
  steps: { range: [0.5, 4.5], ticks: ['P', '1', '2', 'A'].map((text, place) => ({ at: place + 1, text })) },
  classes: {
    range: [0, 6],
    room: 20,
    isTurned: true,
    ticks: classes.map((text, at) => ({ at, text })),
    line: colors.black,
  },
  months: { range: [0, 35], ticks: monthNames },
  slopingMonths: { range: [0, 35], ticks: monthNames, isSlanted: true },
  production: { range: [0, 800] },
  rates: roundAxis([0, 50], (value) => `${value} `),
  levels: { ...roundAxis([340, 440], (value) => `${value} `), room: 10, grid: '#bdc3c7' },
  payload: { ...roundAxis([90, 120], (value) => `${value} `), line: colors.black },
} satisfies Record<string, Axis>;

/**
 * The numbers add up to 100 without the missing one. Hues step by 70 degrees per place, so the
 * five run from 0 to 280. The second pie takes only the first slice.
 */
const shares = [40, 25, Number.NaN, 20, 15].map((value, place) => ({ value, color: `hsl(${place * 70}, 60%, 70%)` }));

/**
 * Each row and the total have five cells, one per column. The signed figure is the third cell less
 * the fourth, 18.0 - 24.5 = -6.5, and the totals are the sums of the first two rows: 30.0, 33.5
 * and -3.5. The third row shows how a missing number is written.
 */
const sheet: FigureSheet = {
  title: 'MAIN',
  columns: [
    { title: 'ID', width: 30, align: 'left' },
    { title: 'PARAMETER', width: 110, align: 'left' },
    { title: 'PLAN', width: 60 },
    { title: '', width: 60 },
    { title: '', width: 60 },
  ],
  rows: [
    ['1', 'Hujan', '18.0', '24.5', toSignedFigure(-6.5, 1)],
    ['2', 'Menunggu truk', '12.0', '9.0', toSignedFigure(3, 1)],
    ['3', 'Tanpa angka', toSignedFigure(Number.NaN), '0.0', '-'],
  ],
  total: ['', 'ALL', '30.0', '33.5', toSignedFigure(-3.5, 1)],
};

/** Charts, tables of figures, and the days for which they are asked. */
export function Charts() {
  // Both period rows that use picked share this one state, so they show the same dates. The text
  // below the first shows asked instead, the period that was last asked for.
  const { asked, ask, picked } = useAskedPeriod({ start: '2026-03-01', end: '2026-03-02' });
  // A separate day for the last row, which has no end date and so leaves the shared period
  // untouched.
  const [day, setDay] = useState('2026-03-02');
  return (
    <Examples title="Charts">
      <Example title="Chart with bars and a line">
        <Chart
          label="Produksi per jam: 06 512, 07 640, 08 0, 09 388, 10 701, 11 655, 12 590"
          width={410}
          height={170}
          series={withTarget}
          x={axes.hours}
          y={axes.production}
        />
      </Example>
      <Example title="Chart with bars that float">
        <Chart
          label="Rencana 420, hujan -60, produktivitas 25, aktual 385"
          width={410}
          height={200}
          series={floating}
          x={axes.steps}
          y={axes.levels}
        />
      </Example>
      <Example title="Chart that grows, with turned names">
        <Chart
          label="Sebaran: 98, 104, 101, 0, 109, 107, tanpa angka"
          width={410}
          height={220}
          series={trend}
          x={axes.classes}
          y={axes.payload}
          grows
        />
      </Example>
      <Example title="Chart with more names than fit">
        <Chart label="Tiga tahun" width={410} height={170} series={monthly} x={axes.months} y={axes.rates} />
      </Example>
      <Example title="Chart with sloping names">
        <Chart label="Tiga tahun" width={410} height={170} series={monthly} x={axes.slopingMonths} y={axes.rates} />
      </Example>
      <Example title="Pie">
        <Pie label="Bagian: 40, 25, tanpa angka, 20, 15" size={160} slices={shares} />
        <Pie label="Semua" size={80} slices={shares.slice(0, 1)} />
      </Example>
      <Example title="EChartTest">
        <EChartTest />
      </Example>
      <Example title="FigureTable">
        <FigureTable {...sheet} />
      </Example>
      <Example title="useAskedPeriod">
        <PeriodRow {...picked} label="Load" icon="reload" color={colors.kw7orange} onPress={() => ask()} />
        <Text>{`${asked.start} - ${asked.end}`}</Text>
      </Example>
      <Example title="PeriodRow, joint">
        <PeriodRow {...picked} joint="To" label="Reload" onPress={() => ask()} />
      </Example>
      <Example title="PeriodRow for one day">
        <PeriodRow beginDate={day} beginDateConfirm={setDay} />
      </Example>
    </Examples>
  );
}
