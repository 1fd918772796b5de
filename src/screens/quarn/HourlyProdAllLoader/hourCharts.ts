import type { Axis } from '@/components/chart/Chart';
import { roundAxis } from '@/components/chart/outline';
import type { Bar, Series } from '@/components/chart/Shape';
import type { FleetShiftProduction, LoaderHourlyProduction } from '@/services/quarn/fleetProduction';
import { toFigure } from '@/utils/figures';

type Hour = { hour: string; produced: number };

/** Each hour has its place on the axis, from 1 on. */
const namesOf = (hours: Hour[]) => hours.map(({ hour }, place) => ({ at: place + 1, text: hour.slice(0, 2) }));

const flatLine = (y: number, hours: Hour[], first: number): Series => ({
  type: 'line',
  points: hours.map((_, place) => ({ x: first + place, y })),
  color: 'grey',
  lineWidth: 3,
  opacity: 0.3,
});

const tell = (hours: Hour[], target: number) =>
  `Produksi per jam, target ${target}: ${hours.map(({ hour, produced }) => `${hour.slice(0, 2)} ${toFigure(produced)}`).join(', ')}`;

/** Both shifts of a day in one chart, with the day's totals in thousands. Nothing if one of them has no report. */
export function describeFleet(
  [first]: readonly FleetShiftProduction[],
  [second]: readonly FleetShiftProduction[],
  minDomain = 0,
) {
  if (!first || !second) return;
  const hours = [...first.data, ...second.data].map(({ label, actual }) => ({ hour: label, produced: actual }));
  const produced = hours.map((hour) => hour.produced);
  const plan = first.planProduksi / 10 + second.planProduksi / 10; // an hour counts as a tenth of a shift
  const hourlyPlan = Math.trunc(plan / 2);
  const bars = produced.map((height, place): Bar => ({ at: place + 1, height }));
  const atLeast = minDomain + 5; // a shorter axis would show its whole numbers several times
  const shown = [atLeast, hourlyPlan, ...produced].filter((value) => value > minDomain);
  return {
    plan: toFigure(plan / 100, 3),
    actual: toFigure(produced.reduce((sum, value) => sum + value, 0) / 1000, 3),
    label: tell(hours, hourlyPlan),
    series: [
      { type: 'bars', bars, width: 9, radius: 5, color: '#1289A7' },
      flatLine(hourlyPlan, hours, 1),
    ] satisfies Series[],
    x: { range: [1, hours.length], room: 10, ticks: namesOf(hours), tickStyle } satisfies Axis,
    y: { ...roundAxis([minDomain, ...shown], (value) => `${Math.trunc(value)}   `), tickStyle } satisfies Axis,
  };
}

const tickStyle = { fontSize: 8, color: 'grey' };

/** What an excavator should load in an hour, and how far its chart reaches, by the beginning of its model. */
const targets: Record<string, readonly [target: number, top: number]> = {
  PC2000: [820, 870],
  '6020B': [820, 870],
  '6015B': [600, 650],
  CAT395: [500, 570],
  PC1250: [550, 550],
  OTHER: [1000, 1050],
};

/** One excavator's hours against the target of its model. */
export function describeLoader(data: LoaderHourlyProduction['data'], model = 'OTHER') {
  const [target, top] = targets[model.slice(0, 6)] ?? [300, 300];
  const hours = data.map(({ time, prod }) => ({ hour: time, produced: Math.trunc(prod) }));
  const bars = hours.map(
    ({ produced }, place): Bar => ({ at: place + 1, height: produced, label: toFigure(produced) }),
  );
  return {
    target,
    label: tell(hours, target),
    series: [
      { type: 'bars', bars, width: 11, radius: 4, color: '#487eb0' },
      flatLine(target, hours, 0), // it begins one hour before the bars
    ] satisfies Series[],
    x: {
      range: [0, hours.length],
      room: 20,
      ticks: namesOf(hours),
      tickStyle: { fontSize: 10, color: '#718093' },
    } satisfies Axis,
    y: { range: [0, top] } satisfies Axis,
  };
}
