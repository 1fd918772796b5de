import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';

type Activity = { activity: string; sub: [id: string, sub: string][] };

/** By the first letters of a unit's code. Where "10" follows them in a code, kilometres are counted. */
const work: Record<string, Activity[]> = {
  EX: [
    {
      activity: 'LOAD & HAUL',
      sub: [
        ['LH01', 'Loading OB'],
        ['LH02', 'Loading Top Soil'],
      ],
    },
    {
      activity: 'COAL GETTING',
      sub: [
        ['CG01', 'Loading Coal'],
        ['CG02', 'Coal Cleaning'],
      ],
    },
    { activity: 'GENERAL WORK', sub: [['GW01', 'Pembuatan Drainase']] },
  ],
  DT: [
    {
      activity: 'LOAD & HAUL',
      sub: [
        ['LH11', 'Hauling OB'],
        ['LH12', 'Hauling Top Soil'],
        ['LH13', 'Hauling Mud ke Disposal Timur'],
      ],
    },
    { activity: 'COAL HAULING', sub: [['CH11', 'Hauling Coal ROM - Crusher']] },
  ],
  LV: [{ activity: 'SUPPORT', sub: [['SP10', 'Antar Jemput Karyawan']] }],
  other: [
    {
      activity: 'ROAD MAINTENANCE',
      sub: [
        ['RM21', 'Perawatan Jalan Hauling'],
        ['RM22', 'Spreading Disposal'],
      ],
    },
    { activity: 'LAND CLEARING', sub: [['LC21', 'Land Clearing']] },
  ],
};

const activitiesOf = (cn = '') => work[cn.slice(0, 2)] ?? work.other ?? [];
export const allActivities = Object.values(work)
  .flat()
  .filter(({ activity }, place, all) => all.findIndex((other) => other.activity === activity) === place);

export const subActivitiesOf = (activities: Activity[], name?: string) =>
  (activities.find(({ activity }) => activity === name)?.sub ?? []).map(([id, sub]) => ({ id, sub }));

/** The activity and the sub-activity that a code stands for. */
export function describeActivity(code: string) {
  for (const { activity, sub } of Object.values(work).flat()) {
    const [, name] = sub.find(([id]) => id === code) ?? [];
    if (name) return { activity, sub: name };
  }
  return { activity: code, sub: code };
}

const { unitMasterData } = settings.siteHostLabels;

/** What each kind of unit can do, on a service beside the site's own. */
export const unitMasterDataService = () =>
  new Hono()
    .get(`/https/:host{${unitMasterData}\\..+}/v1/master/abcByUnit`, (c) =>
      c.json({ data: { activity: activitiesOf(c.req.query('cn')).map(({ activity }) => ({ activity })) } }),
    )
    .get(`/https/:host{${unitMasterData}\\..+}/v1/master/abcByUnit/actvitiy`, (c) =>
      c.json({ data: { sub_activity: subActivitiesOf(activitiesOf(c.req.query('cn')), c.req.query('activity')) } }),
    );
