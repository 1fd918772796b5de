import { settings } from '@/config/settings';
import { siteHost } from '@/config/site';
import { recordOf, recordsOf, textsOf } from '@/utils/reply';
import { plainHttp } from '../http';

/** How ready each unit is, at the one site that keeps it. The status of the reply says nothing here. */
export async function getUnitStatus() {
  const url = `${siteHost('deviceData', settings.unitStatusDomain)}/hpr/v1/fleet/unit-status`;
  const { data } = recordOf((await plainHttp.get(url, { validateStatus: null })).data);
  return recordsOf(data).map((unit) => textsOf(unit, ['codenumber', 'statusUnit']));
}
