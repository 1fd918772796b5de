import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';

/** `booked` is the code by which dispatch books the same work. */
type Activity = { activity: string; sub: [id: string, sub: string, booked: string][] };

/** By the first letters of a unit's code. Where "10" follows them in a code, kilometres are counted. */
const work: Record<string, Activity[]> = {
  EX: [
    {
      activity: 'LOAD & HAUL',
      sub: [
        ['LH01', 'Loading OB', 'OB01'],
        ['LH02', 'Loading Top Soil', 'OB01'],
      ],
    },
    {
      activity: 'COAL GETTING',
      sub: [
        ['CG01', 'Loading Coal', 'CG01'],
        ['CG02', 'Coal Cleaning', 'CG12'],
      ],
    },
    { activity: 'GENERAL WORK', sub: [['GW01', 'Pembuatan Drainase', 'OB11']] },
  ],
  DT: [
    {
      activity: 'LOAD & HAUL',
      sub: [
        ['LH11', 'Hauling OB', 'OB02'],
        ['LH12', 'Hauling Top Soil', 'OB02'],
        ['LH13', 'Hauling Mud ke Disposal Timur', 'OB02'],
      ],
    },
    { activity: 'COAL HAULING', sub: [['CH11', 'Hauling Coal ROM - Crusher', 'CH02']] },
  ],
  LV: [{ activity: 'SUPPORT', sub: [['SP10', 'Antar Jemput Karyawan', 'GS01']] }],
  other: [
    {
      activity: 'ROAD MAINTENANCE',
      sub: [
        ['RM21', 'Perawatan Jalan Hauling', 'HR06'],
        ['RM22', 'Spreading Disposal', 'OB06'],
      ],
    },
    { activity: 'LAND CLEARING', sub: [['LC21', 'Land Clearing', 'OB07']] },
  ],
};

const activitiesOf = (cn = '') => work[cn.slice(0, 2)] ?? work.other ?? [];
export const allActivities = Object.values(work)
  .flat()
  .filter(({ activity }, place, all) => all.findIndex((other) => other.activity === activity) === place);

export const subActivitiesOf = (activities: Activity[], name?: string) =>
  (activities.find(({ activity }) => activity === name)?.sub ?? []).map(([id, sub]) => ({ id, sub }));

/** The activity and the sub-activity that a code stands for, and how dispatch books them. */
export function describeActivity(code: string) {
  for (const { activity, sub } of Object.values(work).flat()) {
    const [, name, booked] = sub.find(([id]) => id === code) ?? [];
    if (name) return { activity, sub: name, booked };
  }
  return { activity: code, sub: code, booked: code };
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
