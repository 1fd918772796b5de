import { recordOf } from '@/utils/reply';
import { http } from './http';

/** What the site wants to know of a check-in or a check-out. */
export type ClockRequest = { token: string; deviceid: string };

/** A site refuses by a status of 0, "0", "" or false. */
function toOutcome(reply: unknown) {
  const { status, message } = recordOf(reply);
  return { isAccepted: Number(status ?? 1) !== 0, message: typeof message === 'string' ? message : '' };
}

/** Tells whether the chosen site accepted the check-out, and what it says. */
export async function submitCheckOut({ token, deviceid }: ClockRequest) {
  const { data } = await http.post('/ckOut', { token, deviceid }, { timeout: 30_000 });
  return toOutcome(recordOf(data).checkOutProcess);
}
