import { siteHost } from '@/config/site';
import { path } from '@/utils/path';
import { listOf, recordOf, textOf } from '@/utils/reply';
import { http } from '../http';

/** What the trucks' devices have measured over some days. What is missing is no number, or an empty list. */
export type DeviceProductionReport = {
  data: {
    /** How many cycles there were. */
    total: number;
    average: number;
    /** The cycles in each class of payload. The report on payloads alone has it. */
    range: { data: { label: string; cycle: number }[] };
    /** Day by day. The value is called so whatever has been measured. */
    trend: { data: { payload: number }[] };
  };
};

const toMeasured = (value: unknown) => Number.parseFloat(textOf(value));
const listIn = (value: unknown) => listOf(recordOf(value ?? {}).data ?? []);

/** Asks the device reports of the site with the given public domain. */
export async function getDeviceReport(
  measure: 'payloads' | 'speed' | 'empty-stop',
  publicName: string,
  start: string,
  end: string,
): Promise<DeviceProductionReport> {
  const root = `${siteHost('deviceReports', publicName)}/v1/operations/reports/devices/productions`;
  const reply = await http.get(`${root}/${measure}${path`?startedAt=${start}&endedAt=${end}`}`);
  const { total, average, range, trend } = recordOf(recordOf(reply.data).data);
  return {
    data: {
      total: toMeasured(total),
      average: toMeasured(average),
      range: { data: listIn(range).map(({ label, cycle }) => ({ label: textOf(label), cycle: toMeasured(cycle) })) },
      trend: { data: listIn(trend).map(({ payload }) => ({ payload: toMeasured(payload) })) },
    },
  };
}
