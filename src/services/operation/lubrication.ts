import { siteHost } from '@/config/site';
import { http } from '@/services/http';
import { describeFailure } from '@/utils/failure';
import { path } from '@/utils/path';
import { isRecord, messageOf, recordIn, recordOf } from '@/utils/reply';
import { toReading } from '@/utils/sanitizeHm';
import { type ServerOption, toServerOptions } from '@/utils/serverOption';

async function fetchForm(nrp: string) {
  const { data } = await http.get(path`/oilgreaseForm/${nrp}`);
  return recordOf(data);
}

/** The tanks and trucks from which lubricants are issued: each is known by its name, which is its code number. */
export const fetchStorages = async (nrp: string) =>
  toServerOptions((await fetchForm(nrp)).storage, 'type', 'code_number');

/** What can be chosen for an issue, beside the lubricant. A reply without one of the lists is a failure. */
export async function fetchOilGreaseForm(nrp: string) {
  const { storage, location, unit, component, position, status } = await fetchForm(nrp);
  return {
    storage: toServerOptions(storage, 'type', 'code_number'),
    location: toServerOptions(location, 'id', 'nama'),
    unit: toServerOptions(unit, 'code_number', 'code_number'),
    component: toServerOptions(component, 'id_component', 'component'),
    position: toServerOptions(position, 'position', 'position'),
    status: toServerOptions(status, 'value', 'text'),
  };
}

/** The site's master data know what each storage holds. */
async function fetchStoredLubricants(publicName: string, storage: string) {
  const { data } = await http.get(
    siteHost('masterData', publicName) + path`/master-oil/detail-oil-by-unit/${storage.trim()}`,
  );
  const reply = recordOf(recordOf(data).data);
  const { oils } = isRecord(reply.data) ? reply.data : reply;
  return toServerOptions(oils, 'idOilGrease', 'jenis');
}

/** The lubricants of a storage, or all that the site knows while its master data can't be asked. `record.uom` is their unit. */
export async function fetchLubricants(nrp: string, storage: string, publicName: string): Promise<ServerOption[]> {
  if (storage.trim())
    try {
      return await fetchStoredLubricants(publicName, storage);
    } catch (failure) {
      console.warn('Failed to load the lubricants of the storage:', describeFailure(failure));
    }
  return toServerOptions((await fetchForm(nrp)).type, 'id_oil_grease', 'jenis');
}

/** One issue as the site sends it. */
export type OilGreaseHistoryEntry = Partial<
  Record<'tanggal' | 'created_date' | 'unit' | 'hm' | 'qty' | 'jenis_oilgrease', unknown>
>;

/** What an employee has issued; null when the site has no list of it. */
export async function fetchOilGreaseHistory(nrp: string): Promise<OilGreaseHistoryEntry[] | null> {
  const reply = await http.get(path`/oilgreaseHistorical/${nrp}`);
  const { data } = recordIn(reply.data);
  return Array.isArray(data) ? data.filter(isRecord) : null;
}

/** Codes go back as they came. */
export type OilGreaseTransaction = {
  nrp: string;
  /** As typed, or the last reading as the site has sent it. */
  hm: unknown;
  qty: string;
  storage: string;
  unit: unknown;
  loc: unknown;
  type: unknown;
  component: unknown;
  position: unknown;
  status: unknown;
};

/** Gives what the site says to the crew. */
export async function submitOilGrease({ nrp, hm, ...issue }: OilGreaseTransaction) {
  const { data } = await http.post('/oilgreaseFinish', {
    nrp,
    hm: typeof hm === 'string' ? toReading(hm) : hm,
    ...issue,
  });
  return messageOf(data);
}
