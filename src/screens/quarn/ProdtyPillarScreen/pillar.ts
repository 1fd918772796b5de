import type { Point } from '@/components/chart/outline';
import type { DeviceProductionReport } from '@/services/quarn/deviceReports';

/** A class of payload: its place on the axis, and its share of the cycles in percent. */
export type PayloadClass = Point & { label: string };

const toPoints = (shares: number[]) => shares.map((y, place): Point => ({ x: place + 1, y }));

/** How the payloads should spread over the classes. */
export const references = [
  toPoints([0, 0, 0, 0, 2, 20, 39, 35, 4, 0, 0]),
  toPoints([0, 0, 0, 2, 20, 36, 32, 10, 0, 0, 0]),
] as const;

export const distributionOf = ({ data: { total, range } }: DeviceProductionReport) =>
  range.data.map(
    ({ label, cycle }, place): PayloadClass => ({ label, x: place + 1, y: total ? (cycle / total) * 100 : 0 }),
  );

const toTenths = (value: number) => Number(value.toFixed(1));

const trends = {
  payload: { aim: 105, round: Math.trunc },
  speed: { aim: 21, round: Math.trunc },
  est: { aim: 1.8, round: toTenths },
};

/** The days' values beside what they should be. */
export function trendOf(kind: keyof typeof trends, { data: { average, trend } }: DeviceProductionReport) {
  const { aim, round } = trends[kind];
  return {
    average,
    data: trend.data.map(({ payload }, day): Point => ({ x: day, y: round(payload) })),
    target: trend.data.map((_, day): Point => ({ x: day + 0.2, y: aim })),
  };
}
