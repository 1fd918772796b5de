import { numberOf, type Reply, recordsOf, textOf, textsOf } from '@/utils/reply';

export type FleetInBoundMinute = {
  /** The trucks on their way to the loader, the one beside it included. */
  in_bound: number;
  status: string;
};

export type FleetInBoundHour = { hour: string; status: string; rawData: readonly FleetInBoundMinute[] };

/** One loader during one shift. */
export type FleetInBoundRecord = {
  name: string;
  region: string;
  /** The group leader. */
  pengawas: string;
  data: readonly FleetInBoundHour[];
};

const toMinute = ({ in_bound, status }: Reply): FleetInBoundMinute => ({
  in_bound: Math.max(numberOf(in_bound), 0),
  status: textOf(status),
});

const toHour = (hour: Reply): FleetInBoundHour => ({
  ...textsOf(hour, ['hour', 'status']),
  rawData: recordsOf(hour.rawData).map(toMinute),
});

/** What is no list has no loaders, and what a loader lacks stays empty. */
export const toFleetInBound = (reply: unknown) =>
  recordsOf(reply).map(
    (loader): FleetInBoundRecord => ({
      ...textsOf(loader, ['name', 'region', 'pengawas']),
      data: recordsOf(loader.data).map(toHour),
    }),
  );
