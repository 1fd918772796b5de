import { settings } from '@/config/settings';
import { http } from '@/services/http';
import { path } from '@/utils/path';
import { numbersOf, type Reply, recordsOf, textsOf } from '@/utils/reply';

/** The hours of one model of equipment at a site, over some days. */
export type PaUaModelRow = ReturnType<typeof toModelRow>;

const toModelRow = (row: Reply) => ({
  ...textsOf(row, ['type', 'model']),
  ...numbersOf(row, [
    'total_unit',
    'mohh', // the hours of all its units
    'hm_opr', // in which they ran by the meter
    'dt_all', // in which they were down
  ]),
});

/** The head office's report on a site, which it knows by its code. */
export async function getPaUaData(start: string, end: string, jobsite: string, unit: 'daily') {
  const query = path`/v2/operation/PAUAbyModel?start=${start}&end=${end}&jobsite=${jobsite}&unit=${unit}`;
  const { data } = await http.get(settings.headOfficeReportsRoot + query);
  return recordsOf(data).map(toModelRow); // it has other words for a site without equipment
}
