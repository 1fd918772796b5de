import { messageOf, recordOf } from '@/utils/reply';
import { type ClockRequest, toClockReply } from '../attendance/clock';
import { http } from '../http';

type Statement = {
  nrp: string;
  lokasi_id: unknown;
  kondisi: unknown;
  obat: unknown;
  jam_istirahat: unknown;
  /** Left out while there is none. */
  jenis_obat: unknown;
  jenis_obat_input_text: string;
};

/** Gives what the site says to the employee. */
export async function submitOlderFitToWork(statement: Statement) {
  const { data } = await http.postForm('/ftw', statement);
  return messageOf(data);
}

/** Checks in at the chosen site after it, and takes an error status for a failure. */
export async function submitCheckIn(request: ClockRequest) {
  const { data } = await http.post('/ckIn', request);
  return toClockReply(recordOf(data).checkInProcess);
}
