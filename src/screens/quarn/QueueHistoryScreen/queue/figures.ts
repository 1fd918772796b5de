import { numberFormat, safeDiv } from '@/utils/number';
import type { FleetInBoundHour, FleetInBoundMinute, FleetInBoundRecord } from './records';

/**
 * How well the trucks matched their loaders, over some minutes: without a truck a loader hangs, and behind the truck beside it
 * the others queue.
 */
type Match = { bar: number; hang: number; queue: number };

type Hours = readonly Pick<FleetInBoundHour, 'rawData'>[];
type Records = readonly FleetInBoundRecord[];

export type HourlyQueueSummary = Match & { hour: string };
export type DailyQueueTotals = { totalBar: number; totalHang: number; totalQueue: number };

const isReady = ({ status }: FleetInBoundMinute) => status === 'READY';

/** It counts where the minutes stand: a site has tens of thousands, too many to be put together first. */
export function toMatch(hours: Hours, isCounted: (minute: FleetInBoundMinute) => boolean = () => true) {
  const match: Match = { bar: 0, hang: 0, queue: 0 };
  for (const { rawData } of hours)
    for (const minute of rawData) {
      if (!isCounted(minute)) continue;
      match.bar += 1;
      if (minute.in_bound < 1) match.hang += 1;
      else match.queue += minute.in_bound - 1;
    }
  return match;
}

/** 1 where each minute has its truck, less where the loader hangs, more where trucks queue. */
export const matchFactor = ({ bar, hang, queue }: Match) => (bar ? (queue - hang) / bar + 1 : 0);

/** The figures of a loader, H and Q as shares of the minutes in which it was ready. */
export function describeLoader(hours: Hours) {
  const match = toMatch(hours, isReady);
  const share = (minutes: number) => `${numberFormat(safeDiv(minutes, match.bar) * 100)}%`;
  return [`H:${share(match.hang)}`, `Q:${share(match.queue)}`, `MF:${numberFormat(matchFactor(match), 2)}`];
}

/** One hour of several loaders, whatever their status. */
export const calculateHourlySummary = (records: Records, hour: string): HourlyQueueSummary => ({
  hour,
  ...toMatch(records.flatMap(({ data }) => data.find((one) => one.hour === hour) ?? [])),
});

/** The hours of the first loader, each over all of them. */
export const calculateAllHourlySummaries = (records: Records) =>
  (records[0]?.data ?? []).map(({ hour }) => calculateHourlySummary(records, hour));

/** The minutes in which the loaders were ready, but for those of the hour "52". */
export function calculateDailyTotalSummary(records: Records): DailyQueueTotals {
  const hours = records.flatMap(({ data }) => data.filter(({ hour }) => hour !== '52'));
  const { bar, hang, queue } = toMatch(hours, isReady);
  return { totalBar: bar, totalHang: hang, totalQueue: queue };
}

/** The figures of a group, H and Q as they were counted. */
export function describeGroup(records: Records) {
  const ready = records.map((record) => ({
    ...record,
    data: record.data.map((hour) => ({ ...hour, rawData: hour.rawData.filter(isReady) })),
  }));
  const { totalBar: bar, totalHang: hang, totalQueue: queue } = calculateDailyTotalSummary(ready);
  return {
    hours: calculateAllHourlySummaries(ready).map(({ hour, ...match }) => ({
      hour,
      lines: [
        `H:${numberFormat(match.hang)}`,
        `Q:${numberFormat(match.queue)}`,
        `MF:${match.bar ? numberFormat(matchFactor(match), 2) : ''}`,
      ],
    })),
    day: [
      `H:${numberFormat(hang)}Q: ${numberFormat(queue)}`,
      `B:${numberFormat(bar)}`,
      `MF:${bar ? numberFormat(matchFactor({ bar, hang, queue }), 1) : 0}`,
    ],
  };
}
