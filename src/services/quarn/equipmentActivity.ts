import { siteHost } from '@/config/site';
import { isRecord, recordsOf } from '@/utils/reply';
import { http } from '../http';

/** One unit of today's report as the site sends it: the activity that dispatch has for it, and the one that its operator has. */
export type UnitActivityRecord = Partial<
  Record<
    | 'nrp'
    | 'nama'
    | 'cn'
    | 'is_p2h'
    | 'type'
    | 'opr_status'
    | 'last_bd'
    | `abc_${'id' | 'activity' | 'sub_activity'}_by_${'unit' | 'operator'}`,
    unknown
  >
>;

/** Today's units of the site with the given public domain. */
export async function getStatusData(publicName: string): Promise<UnitActivityRecord[]> {
  const { data } = await http.get(`${siteHost('unitMasterData', publicName)}/v1/report/today/unit-all`);
  return recordsOf(isRecord(data) && data.data);
}
