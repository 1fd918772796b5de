import { getApiEndpoints } from '@/config/api';
import { listOf, recordOf } from '@/utils/reply';
import { http } from './http';

/** The addresses of the pictures that a site shows at the top of the home page. */
export async function fetchBannerPictures(publicName: string) {
  const { data } = await http.get(getApiEndpoints([]).BANNER.GET_SQUARE_JUMBOTRON(publicName));
  return listOf(recordOf(data).data).flatMap(({ url }) => (typeof url === 'string' && url ? url : []));
}
