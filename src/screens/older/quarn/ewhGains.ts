/*
 * Turns the idle causes of a fleet's report into two views of the same deviations: the columns of
 * a chart that leads from planned to actual hours, and a table of the hours behind them. All hours
 * are divided by plan_fleet, and the actual ones are first scaled to the time that wasn't worked.
 * The chart gathers the middle of the ranking into one bar, while the table lists it row by row,
 * shaded.
 */
import { toDecimals } from '@/components/older/gainFigures';
import type { FleetGainLoss } from '@/services/older/gainLoss';
import { type FigureSheet, inRed } from '@/utils/figures';
import { safeDiv, sumOf } from '@/utils/number';
import { idleColumns, OTHERS_SHADE } from './shortedGains';

export type HoursBasis = 'ewh' | 'wh';

/** What each idle cause has changed of a loader's planned hours, the largest gain first. */
export function ewhGainsOf({ main, extra }: FleetGainLoss, basis: HoursBasis) {
  const perUnit = (hours: number) => safeDiv(hours, main.plan_fleet);
  // so that all actual hours add up to those that weren't worked
  const scale = safeDiv(main.mohh - main[basis], sumOf(main.idle_delay, 'act'));
  // The extra fleet joins as a cause with planned but no actual hours, so its whole share is a
  // gain: 6 hours over a plan_fleet of 2 give a dev of 3.
  const all = [
    ...main.idle_delay.map((cause) => ({ ...cause, act: cause.act * scale })),
    { code: 'ADD', label: 'ADD FLEET EWH', plan: extra[basis], act: 0 },
  ].map(({ code, label, ...hours }) => {
    const [plan, act] = [perUnit(hours.plan), perUnit(hours.act)];
    return { code, label, plan, act, dev: plan - act };
  });
  const rows = all.filter(({ plan, act }) => plan > 0 || act > 0).sort((a, b) => b.dev - a.dev);

  const moved = rows.filter(({ plan, act }) => plan !== act);
  const hasOwnBar = (place: number) => place < 7 || place >= rows.length - 8;
  const rest = moved.filter((_, place) => !hasOwnBar(place));
  // OTHER is appended last and the sort is stable, so it follows a bar with the same dev.
  const bars = [...moved.filter((_, place) => hasOwnBar(place)), { label: 'OTHER', dev: sumOf(rest, 'dev') }].sort(
    (a, b) => b.dev - a.dev,
  );

  const plan = perUnit(main.plan_ewh);
  const actual = perUnit(main[basis]) + perUnit(extra[basis]);
  const planTotal = sumOf(all, 'plan');
  const actTotal = sumOf(all, 'act');
  const table: FigureSheet = {
    columns: idleColumns('Deviation'),
    rows: rows.map(({ code, label, plan, act, dev }, place) => [
      String(place + 1),
      code,
      label,
      toDecimals(plan, 2),
      toDecimals(act, 2),
      inRed(toDecimals(dev, 2), act > plan),
    ]),
    shades: rows.map((_, place) => (place >= 7 && place < rows.length - 8 ? OTHERS_SHADE : '')),
    total: [
      '',
      'TOTAL',
      '',
      toDecimals(planTotal, 2),
      toDecimals(actTotal, 2),
      inRed(toDecimals(planTotal - actTotal, 2), actTotal > planTotal),
    ],
  };
  return {
    columns: [
      { tick: 'PLAN EWH', value: plan, label: toDecimals(plan) },
      ...bars.map(({ label, dev }) => ({ tick: label, value: dev, label: dev === 0 ? undefined : toDecimals(dev) })),
      { tick: 'ACTUAL EWH', value: actual, label: toDecimals(actual, 2) },
    ],
    table,
  };
}
