import { siteHost } from '@/config/site';
import { http } from '@/services/http';
import { path } from '@/utils/path';
import { recordOf } from '@/utils/reply';
import { toServerOptions } from '@/utils/serverOption';

const toActivities = (list: unknown) => toServerOptions(list, 'activity', 'activity');
const toSubActivities = (list: unknown) => toServerOptions(list, 'id', 'sub');

/** What a unit can do, from the master data of the site with this public domain. */
export async function fetchUnitActivities(publicName: string, cn: string) {
  const { data } = await http.get(siteHost('unitMasterData', publicName) + path`/v1/master/abcByUnit?cn=${cn}`);
  return toActivities(recordOf(recordOf(data).data).activity);
}

export async function fetchUnitSubActivities(publicName: string, cn: string, activity: string) {
  // The service spells its path so.
  const url = path`/v1/master/abcByUnit/actvitiy?cn=${cn}&activity=${activity}&table=unit`;
  const { data } = await http.get(siteHost('unitMasterData', publicName) + url);
  return toSubActivities(recordOf(recordOf(data).data).sub_activity);
}

/** The chosen site's general list, the same for every unit. */
export async function fetchSiteActivities() {
  const { data } = await http.get('/abcActivity');
  return toActivities(data);
}

export async function fetchSiteSubActivities(activity: string) {
  const { data } = await http.get(path`/abcActivitySub?activity=${activity}`);
  return toSubActivities(data);
}
