import { http, plainHttp } from '@/services/http';
import { path } from '@/utils/path';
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

/** Whether an employee is checked in, and with which unit, as the site sends it. */
export async function fetchCheckInStatus(nrp: string) {
  const { data } = await http.get(path`/status/${nrp}`);
  return recordOf(data);
}

export async function fetchCheckInHistory(nrp: string): Promise<unknown> {
  const { data } = await http.get(path`/history/${nrp}`);
  return data;
}

/** Checks an employee out of a unit. Gives what the site says. */
export async function submitUnitCheckOut(nrp: string, unit: string | null) {
  const { data } = await http.post('/checkOut', { nrp, unit });
  return String(recordOf(data).message ?? '');
}
