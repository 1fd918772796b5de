import { http } from '@/services/http';
import { toTime } from '@/utils/attendanceTime';
import { path } from '@/utils/path';
import { messageOf, recordOf } from '@/utils/reply';
import { toServerOptions } from '@/utils/serverOption';

/** The times that the site has for one day: HH:MM, "" where there is none. */
export type RecordedTimes = {
  masuk: string;
  keluar: string;
  /** Without working hours there is nothing to revise. */
  hasWorkingHours: boolean;
};

export type RevisionRequest = {
  nrp: string;
  tanggal: string;
  in: string;
  out: string;
  /** The id of the reason, as the site has sent it. */
  reason: unknown;
  remark: string;
};

export async function fetchRevisionReasons() {
  const { data } = await http.get('/revisiAbsenForm');
  return toServerOptions(recordOf(data).reason, 'id', 'reason');
}

export async function fetchTimeInOut(nrp: string, date: string): Promise<RecordedTimes> {
  const { data } = await http.get(path`/absInOut/${nrp}/${date}`);
  const { masuk, keluar, has_wh } = recordOf(data);
  return { masuk: toTime(masuk), keluar: toTime(keluar), hasWorkingHours: String(has_wh) !== '0' };
}

/** Gives what the site says to the request, if anything: it has arrived in any case. */
export async function submitRevision(request: RevisionRequest) {
  const { data } = await http.post('/revisiAbsen', request);
  return messageOf(data);
}
