import { http } from '@/services/http';
import { path } from '@/utils/path';
import { listOf, messageOf, type Reply, textOf, textsOf } from '@/utils/reply';
import { toReading } from '@/utils/sanitizeHm';

/** A breakdown of a unit. Its status is 0 or "0" while it is open. */
export type BreakdownRecord = ReturnType<typeof toBreakdown>;

const toBreakdown = (record: Reply) => textsOf(record, ['cn', 'lokasi', 'opr_remark', 'status']);

/** The breakdowns of a unit; null when the site has nothing to say. */
export async function fetchBreakdowns(unit: string) {
  const { data } = await http.get(path`/breakdown/${unit}`);
  return data ? listOf(data).map(toBreakdown) : null;
}

export type BreakdownLocationRecord = { id: unknown; nama: string };

export async function fetchBreakdownLocations(): Promise<BreakdownLocationRecord[]> {
  const { data } = await http.get('/breakdownLocation');
  return listOf(data).map((place) => ({ ...place, id: place.id, nama: textOf(place.nama) }));
}

export type RepairRequest = {
  unit: string;
  lokasi: unknown;
  /** Null when nothing was typed. */
  detail_lokasi: string | null;
  remark: string;
  hmbd: string;
  nrp: string;
};

/** Gives what the site says to the request. */
export async function submitRepairRequest(request: RepairRequest) {
  const { data } = await http.post('/breakdownReporting', { ...request, hmbd: toReading(request.hmbd) });
  return messageOf(data);
}
