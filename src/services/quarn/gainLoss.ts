import { publicRoot, siteHost } from '@/config/site';
import { path } from '@/utils/path';
import { listOf, numbersOf, type Reply, recordOf, textOf, textsOf } from '@/utils/reply';
import { http } from '../http';

/** All pits, or the name of one. */
export type GainLossQuestion = { start: string; end: string; pit: string };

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
export const toCategory = (row: Reply) => ({ ...textsOf(row, ['code', 'label']), ...numbersOf(row, ['plan', 'act']) });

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

/** The names of pits. Work without a pit has none. */
export const toPits = (reply: unknown) =>
  listOf(recordOf(reply).data)
    .map(({ pit }) => textOf(pit))
    .filter(Boolean);

/** The names of the pits that were worked on some days. Asked over the internet, also on the site's own network. */
export async function getPits(publicName: string, { start, end }: GainLossQuestion) {
  const url = `${publicRoot(publicName)}/api/cico/v6/formGainLossOb`;
  const { data } = await http.post(url, { start, end }, { timeout: 20_000 });
  return toPits(data);
}

/** What a pit's loaders have moved on some days, against plan, and what kept them from it. */
export async function getGainLoss(publicName: string, { start, end, pit }: GainLossQuestion) {
  const query = path`?startDate=${start}&endDate=${end}&pit=${pit}&flag=All`;
  const { data } = await http.get(`${siteHost('gainLoss', publicName)}/v7/gain-loss/overburden/summary/report${query}`);
  return toGainLossReport(recordOf(data).data);
}
