import { http } from '@/services/http';
import { INCOMPLETE, recordOf, textOf } from '@/utils/reply';
import { toReading } from '@/utils/sanitizeHm';

type HmStart = { nrp: string; unit: string | null; hm: string; activity: unknown };

/** The site has looked at a reading and said why it doesn't take it. */
export class HmStartRefusal extends Error {}

/** Tells the chosen site at which reading, and with what, a unit starts. */
export async function submitHmStart({ nrp, unit, hm, activity }: HmStart) {
  const { data } = await http.put('/hmStart', { nrp, unit, hm: toReading(hm), activity });
  const { kode, hasil } = recordOf(data);
  if (Number(kode) === 1) return;
  const reason = textOf(hasil);
  throw reason ? new HmStartRefusal(reason) : new Error(INCOMPLETE);
}

type HmStop = { nrp: string; unit: string | null; hm: string; lokasi: string };

/** Tells the chosen site at which reading a unit has stopped, and where it is parked. */
export async function submitHmStop({ nrp, unit, hm, lokasi }: HmStop) {
  await http.put('/hmStop', { nrp, unit, hm: toReading(hm), lokasi });
}
