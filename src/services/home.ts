import { getApiEndpoints } from '@/config/api';
import { path } from '@/utils/path';
import { isRecord, listOf, recordIn, recordOf } from '@/utils/reply';
import { http } from './http';

/** The addresses of the pictures that a site shows at the top of the home page. */
export async function fetchBannerPictures(publicName: string) {
  const { data } = await http.get(getApiEndpoints([]).BANNER.GET_SQUARE_JUMBOTRON(publicName));
  return listOf(recordOf(data).data).flatMap(({ url }) => (typeof url === 'string' && url ? url : []));
}

/** The employee's check-in and operation as the site sends them, and the phone that it knows. Either may be missing. */
export async function fetchHomeData(token: string) {
  const { data } = await http.get(path`/homeScreen?token=${token}`, { timeout: 30_000 });
  const { oprData, device } = recordOf(data);
  const { id = null } = recordIn(device);
  return { oprData: isRecord(oprData) ? oprData : undefined, deviceId: id as string | null };
}
