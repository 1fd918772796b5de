/*
 * Draws the way from planned to actual production as a waterfall chart. drawingOf turns the
 * analysis and the chosen bars into steps, axes and a spoken label; the component adds what
 * depends on the window, such as text sizes and bar width. The two are memoised apart, so a
 * resized window doesn't work out the steps again.
 */
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { roundAxis } from '@/components/chart/outline';
import { toWaterfall } from '@/components/chart/waterfallSteps';
import { Chart } from '@/components/kit';
import { toFigure } from '@/utils/figures';
import type { GainAnalysis } from './analysis';
import type { WaterfallBar } from './bars';

type Props = { analysis: GainAnalysis; bars: WaterfallBar[]; minDomain?: number };

/** The places of the plan and of what came of it, with up to twelve steps between them. */
const PLAN = 1;
/**
 * Also the right end of the x axis. The x of the bars has to lie between the two, or they would
 * cover the plan or the actual.
 */
const ACTUAL = 14;

export function Waterfall({ analysis, bars, minDomain }: Props) {
  const { width } = useWindowDimensions();
  const isWide = width > 1000;
  const chart = useMemo(() => drawingOf(analysis, bars, minDomain), [analysis, bars, minDomain]);
  const look = useMemo(() => {
    const tickStyle = { fontSize: isWide ? 15 : 9, fontWeight: '500', color: '#1A5F7A' } as const;
    const axis = { tickStyle, grid: '#bdc3c7' };
    return {
      x: { ...axis, ...chart.x, room: isWide ? 50 : 0 },
      y: { ...axis, ...chart.y, room: 20 },
      series: [{ type: 'bars', width: (21 * width) / 411.4, bars: chart.steps }] as const,
    };
  }, [chart, isWide, width]);
  return <Chart label={chart.label} width={isWide ? 900 : width} height={isWide ? 330 : 260} {...look} />;
}

function drawingOf(analysis: GainAnalysis, bars: WaterfallBar[], minDomain?: number) {
  const plan = analysis.productionPlanTotal;
  // Extra production counts towards the actual but not towards the plan.
  const actual = analysis.productionActTotal + analysis.extraProduction;
  const gains = bars.map(({ z }) => z);
  const { bars: steps, levels } = toWaterfall(plan, gains, actual, ACTUAL);
  // From 0 on, most steps would be hairlines: the axis begins just below the lowest one.
  const { range, ticks } = roundAxis(levels, (value) => `${value / 1_000_000}M `);
  // A minDomain of 0 counts as given. Ticks below the chosen start are dropped further down, as
  // they would fall outside the range.
  const low = minDomain ?? range[0];
  const toText = (name: string, value: number) => `${name} ${toFigure(value, analysis.tableDecimals)}`;
  // The label tells the whole chart in words, in the order of the bars, for those who can't see
  // it.
  return {
    label: [toText('PLAN', plan), ...bars.map(({ b, z }) => toText(b, z)), toText('ACTUAL', actual)].join(', '),
    steps,
    x: {
      range: [0, ACTUAL],
      ticks: [
        { at: PLAN, text: 'P' },
        ...bars.map(({ x, a }) => ({ at: x, text: String(a) })),
        { at: ACTUAL, text: 'A' },
      ],
    } as const,
    y: { range: [low, range[1]], ticks: ticks.filter(({ at }) => at >= low) } as const,
  };
}
