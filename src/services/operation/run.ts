import { readToken } from '@/services/auth/session';
import { http } from '@/services/http';
import { path } from '@/utils/path';
import { isRecord, recordOf, textOf, textsOf } from '@/utils/reply';
import { toReading } from '@/utils/sanitizeHm';

type StartOprSubmission = { token: string; unit: string; activity: unknown; hmStart: string };

/** Gives what the site says. `siteApi` is the whole address of its API; without it the client's base serves. */
export async function submitStartOpr(start: StartOprSubmission, siteApi = '') {
  const { token, unit, activity, hmStart } = start;
  const { data } = await http.post(`${siteApi}/startOpr`, { token, unit, activity, hmStart: toReading(hmStart) });
  return sayingOf(data, 'startOprProcess');
}

type StopOprSubmission = { token: string; unit: unknown; hmStop: string; lokasi: string; idHm: unknown };

/** Gives what the site says. `siteApi` is as for a start. */
export async function submitStopOpr(stop: StopOprSubmission, siteApi = '') {
  const { token, unit, hmStop, lokasi, idHm } = stop;
  const { data } = await http.post(`${siteApi}/stopOpr`, { token, unit, hmStop: toReading(hmStop), lokasi, idHm });
  return sayingOf(data, 'stopOprProcess');
}

/** The running operation, as far as the site tells. */
export type MoveActivityForm = Awaited<ReturnType<typeof fetchMoveActivityForm>>;

export async function fetchMoveActivityForm() {
  const { data } = await http.get(path`/moveActivitiesForm?token=${await readToken()}`);
  return textsOf(recordOf(data), ['unit', 'lastHm', 'lastActivity', 'lastActivitySub', 'hmRunningEstimate']);
}

/** Fails unless the site says that the unit has moved on. */
export async function submitMoveActivity(hmStart: string, activity: unknown) {
  const token = await readToken();
  const { data } = await http.post('/moveActivities', { token, hmStart: toReading(hmStart), activity });
  const message = sayingOf(data, 'activityMoveProcess');
  if (message !== 'Successfully') throw new Error(message);
  return message;
}

/** "" where the site has done it without a word. */
function sayingOf(reply: unknown, process: string) {
  const said = isRecord(reply) ? reply[process] : undefined;
  return isRecord(said) ? textOf(said.message) : '';
}
