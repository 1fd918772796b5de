import { settings } from '@/config/settings';
import { siteHost } from '@/config/site';
import { alert } from '@/platform/alerts';
import { path } from '@/utils/path';
import { type Reply, recordOf, recordsOf, textOf } from '@/utils/reply';
import { askServer, askSite } from '../siteService';

/** What a department has done of the safety activities that it had planned. What came as no number is NaN. */
export type SapDeptAchievement = ReturnType<typeof toDeptAchievement>;

const toNumber = (value: unknown) => (value == null ? Number.NaN : Number(textOf(value)));

const toDeptAchievement = ({ dept, ach, actual, plan }: Reply) => ({
  dept: textOf(dept),
  /** In per cent, as the site reckons it. */
  ach: toNumber(ach),
  actual: toNumber(actual),
  plan: toNumber(plan),
});

/** Each department of the site whose API is named, over some days. */
export async function getSap(siteApi: string, start: string, end: string) {
  const reply = await askServer(siteApi + path`/sapAchDept/${start}/${end}`, siteApi, { timeout: 30_000 });
  return recordsOf(recordOf(reply).achievement).map(toDeptAchievement);
}

export const getSapCloseRate = (publicName: string, start: string, end: string) =>
  askSite('safetyAnalytics', publicName, path`/v1/sap/summary?startDate=${start}&endedDate=${end}`);

const devices = '/hpr/v1/production/device';

export const getTelemetryData = (publicName: string, start: string, end: string, kind: string) =>
  askSite('deviceData', publicName, devices + path`/${kind}?startDate=${start}&endDate=${end}`);

type GpsQuestion = [start: string, end: string, startDistance: number, endDistance: number];

async function showSpeeds(publicName: string, type: string, ...[start, end, from, to]: GpsQuestion) {
  const route = path`/speed-by-gps?startDate=${start}&endDate=${end}&startDist=${from}&endDist=${to}`;
  alert(JSON.stringify(await askServer(siteHost('deviceData', publicName) + devices + route, type)));
}

export const getGpsData = (publicName: string, ...asked: GpsQuestion) => showSpeeds(publicName, publicName, ...asked);

/** The same at the one site whose units everybody sees. A failure bears the `tag`. */
export const getDravikGpsData = (tag: string, ...asked: GpsQuestion) =>
  showSpeeds(settings.unitStatusDomain, tag, ...asked);
