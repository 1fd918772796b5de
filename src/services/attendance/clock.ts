import { http, plainHttp } from '@/services/http';
import { messageOf, recordOf } from '@/utils/reply';

/** What the site wants to know of a check-in or a check-out. */
export type ClockRequest = { token: string; deviceid: string };

/** Whether the site has accepted, and what it says to the employee. */
export type ClockReply = { isAccepted: boolean; message: string };

/** A site refuses by a status of 0, "0", "" or false. */
export function toClockReply(reply: unknown): ClockReply {
  return { isAccepted: Number(recordOf(reply).status ?? 1) !== 0, message: messageOf(reply) };
}

/** Checks in at a whole address. Whatever the HTTP status, the body tells how it went. */
export async function checkIn(token: string, deviceid: string, url: string) {
  const { data } = await plainHttp.post(url, { token, deviceid }, { validateStatus: () => true });
  return toClockReply(recordOf(data).checkInProcess);
}

export async function submitCheckOut(request: ClockRequest) {
  const { data } = await http.post('/ckOut', request);
  return toClockReply(recordOf(data).checkOutProcess);
}
