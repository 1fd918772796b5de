import { settings } from '@/config/settings';
import { siteHost } from '@/config/site';
import { path } from '@/utils/path';
import { isRecord } from '@/utils/reply';
import { http } from '../http';
import { askSite } from '../siteService';

/**
 * What a site's devices have recorded. Every site has a service of its own, so each question names the site's public domain.
 * Replies come as they are: the pages read them.
 */

type Options = { host?: 'deviceData' | 'deviceDataWeb'; timeout?: number; params?: Record<string, string | undefined> };

const ask = (publicName: string, route: string, { host = 'deviceData', ...options }: Options = {}) =>
  askSite(host, publicName, route, options);

const dataOf = (body: unknown) => (isRecord(body) && body.data) || [];

/** The trucks on their way to each loader, minute by minute. `region` is the name of one, or "" for all. */
export async function getQueueHistoryData(
  tanggal: string,
  shift: '1' | '2',
  category: 'Front',
  publicName: string,
  region: string,
) {
  const params = { tanggal, shift, category, 'region[]': region || undefined };
  const body = await ask(publicName, '/hpr/v1/map/fleet-in-bound', { timeout: 20_000, params });
  return Array.isArray(body) ? (body as unknown[]) : dataOf(body);
}

export const getRegionData = async (publicName: string) =>
  dataOf(await ask(publicName, '/hpr/v1/fleet/master-region', { timeout: 20_000 }));

/** The trips of each hauler. */
export const getCycleHistoryData = (date: string, publicName: string) =>
  ask(publicName, path`/hpr/v1/production/device/production-date?date=${date}`);

/** The trips from each loader. */
export const getLoaderCycleHistoryData = (date: string, publicName: string) =>
  ask(publicName, path`/hpr/v1/production/device/productions-hourly?tanggal=${date}&type=loader`, {
    host: 'deviceDataWeb',
  });

/** How each unit's device is at this moment. */
export const getRealTimeEquipmentStatusData = (publicName: string) =>
  ask(publicName, '/hpr/v1/production/device/monitoring', { timeout: 10_000 });

/** Each unit's cycles as its device has counted them, and as another source has. It fails as the HTTP client does. */
export async function getCycleComparisonData(tanggal: string, publicName: string) {
  const url = `${siteHost('deviceData', publicName)}/hpr/v1/production/device/production-raw-detail`;
  return (await http.get(url, { timeout: 20_000, params: { tanggal } })).data as unknown;
}

export type MeasuredKind = 'payloads' | 'speed' | 'empty-stop' | 'loading-time';

/** How a measured value has spread and gone over some days. */
export const getPayloadDistributionData = (start: string, end: string, publicName: string, kind: MeasuredKind) =>
  ask(publicName, path`/dravik/${kind}?startedDate=${start}&endedDate=${end}`);

/** The current density of the overburden at each site, as the head office keeps it. */
export const getObDensityData = async () =>
  (await http.get(`${settings.headOfficeReportsRoot}/v2/density/current`)).data as unknown;
