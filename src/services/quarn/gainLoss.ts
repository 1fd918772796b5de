import { listOf, numbersOf, type Reply, recordOf, textsOf } from '@/utils/reply';

export type GainLossReport = ReturnType<typeof toGainLossReport>;
export type LoaderGainLossRow = ReturnType<typeof toLoader>;
export type IdleDelayCategory = ReturnType<typeof toCategory>;

/** One loader: hours, and production in bcm. */
const toLoader = (row: Reply) => ({
  ...textsOf(row, ['loader']),
  ...numbersOf(row, [
    'mohh', // machine on hand
    'downtime',
    'downtime_plan',
    'ewh_plan', // effective working hours
    'wh', // working hours
    'hm_opr', // hours by the operation hour meter
    'idledelay',
    'idledelay_plan',
    'production',
    'production_plan',
  ]),
});

/** One cause of idle or delay, with the hours that it took of the whole main fleet. */
const toCategory = (row: Reply) => ({ ...textsOf(row, ['code', 'label']), ...numbersOf(row, ['plan', 'act']) });

/** A site sends only what it has: a missing part is an empty one, and a missing figure counts as 0. */
export function toGainLossReport(data: unknown) {
  const fleet = recordOf(recordOf(data ?? {}).fleet ?? {});
  const main = recordOf(fleet.main ?? {});
  return {
    fleet: {
      main: {
        ...numbersOf(main, ['mohh', 'hm_opr', 'wh', 'produksi', 'plan_produksi']),
        loaders: listOf(main.loaders ?? []).map(toLoader),
        idle_delay: listOf(main.idle_delay ?? []).map(toCategory),
      },
      /** The additional fleets. */
      extra: numbersOf(recordOf(fleet.extra ?? {}), ['produksi', 'wh']),
    },
  };
}
