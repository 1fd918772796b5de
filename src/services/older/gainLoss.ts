import { http } from '@/services/http';
import { type GainLossQuestion, toCategory, toPits } from '@/services/quarn/gainLoss';
import { listOf, numbersOf, type Reply, recordOf } from '@/utils/reply';

export type FleetGainLoss = ReturnType<typeof toFleetGainLoss>;
export type FleetGainLossRecord = FleetGainLoss['main'];

const toLoader = (row: Reply) => numbersOf(row, ['production', 'ewh', 'ewh_daily', 'prdty_plan']);

/** Older charts find some causes by their places in the list. A missing figure counts as 0. */
export function toFleetGainLoss(data: unknown) {
  const fleet = recordOf(recordOf(data ?? {}).fleet ?? {});
  const main = recordOf(fleet.main ?? {});
  return {
    main: {
      ...numbersOf(main, [
        'mohh', // machine on hand
        'plan_produksi',
        'produksi',
        'downtime',
        'plan_idledelay',
        'idledelay_all',
        'idledelay_nonOB', // what doesn't belong to overburden
        'wh', // working hours
        'ewh', // effective working hours
        'plan_ewh',
        'plan_ewd', // effective working days
        'plan_fleet',
        'total_actual_fleet',
      ]),
      idle_delay: listOf(main.idle_delay ?? []).map(toCategory),
      loaders: listOf(main.loaders ?? []).map(toLoader),
    },
    /** The additional fleets. */
    extra: numbersOf(recordOf(fleet.extra ?? {}), ['produksi', 'ewh', 'wh']),
  };
}

// `baseURL` is the API of the chosen site on the internet.

export async function getOlderPits({ start, end }: GainLossQuestion, baseURL: string) {
  const { data } = await http.post('/v6/formGainLossOb', { start, end }, { baseURL, timeout: 10_000 });
  return toPits(data);
}

export async function getFleetGainLoss({ start, end, pit }: GainLossQuestion, baseURL: string) {
  const { data } = await http.post('/v6/gainLossOb', { start, end, flag: 'all', pit }, { baseURL });
  return toFleetGainLoss(recordOf(data).data);
}

const models = [
  'PC2000-8',
  '6020B',
  'PC1250-8R',
  'CAT395',
  'PC850-8R1',
  'PC500LC-10R',
  'PC400LCSE-8',
  'PC300-8MO',
  'PC210-10MO',
  'PC200-8MO',
  'B015B',
];

/** One flat record of hours and production, with whatever else the site names there. */
export async function getOverburdenGainLoss(start: string, end: string, baseURL: string) {
  const question = { start, end, activity: 'overburden', model: models };
  const { data } = await http.post('/v2/gainLossOb', question, { baseURL, timeout: 5000 });
  return recordOf(data);
}
