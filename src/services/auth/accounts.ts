import { siteHost } from '@/config/site';
import { http, type RequestFailure } from '@/services/http';
import { integratedLogin } from '@/services/RequestHelperIndex';
import { INCOMPLETE, messageOf, recordIn, recordOf } from '@/utils/reply';

type Credentials = { nrp: string; password: string; app_version: string; device_id: string; app_module: string };

/**
 * An employee's token, from the site whose API root is given. Only the right password brings one. A hotspot's page answers
 * too, so anything without a token is a failure.
 */
export async function fetchToken(siteApi: string, credentials: Credentials, signal?: AbortSignal) {
  const url = `${siteApi}/integratedLogin`;
  const { data } = await integratedLogin({ url, body: credentials, signal }).catch((failure) => {
    throw typeof failure === 'string' ? new Error(INCOMPLETE) : failure;
  });
  const { token, message } = recordIn(data);
  if (typeof token === 'string' && token) return token;
  throw message ? data : new Error(INCOMPLETE);
}

/** The record of the employee whom the chosen site knows by the token. */
export async function validateToken(token: string) {
  const { data } = await http.post('/validate', { token }, { timeout: 10_000 });
  return recordOf(recordOf(data).data);
}

type Registration = { nrp: string; deviceId: string; password: string; email: string };

/**
 * Opens an account at the site with that public domain. Fails with what the user should read: a refusal in the service's
 * words, a missing connection in ours, and nothing when the service itself is at fault.
 */
export async function submitRegistration(publicName: string, { nrp, deviceId, password, email }: Registration) {
  const body = { nrp, deviceId, password, email, createdBy: nrp };
  await http
    .post(`${siteHost('registration', publicName)}/register-user/new`, body)
    .catch((failure: RequestFailure) => {
      throw failure.status === undefined || failure.status === 400 ? failure : new Error('');
    });
}

/** Asks the chosen site for a new password. Gives what the site says, and fails with it when the site refuses. */
export async function submitPassword(nrp: string, old_password: string, new_password: string) {
  const { data } = await http.put('/changePassword', { nrp, old_password, new_password });
  const message = messageOf(data);
  if (Number(recordOf(data).status) !== 1) throw new Error(message);
  return message;
}

export type LogoutRecord = { token: string; appVersion: string; deviceId: string; appModule: string };

/** Tells a site that this phone signs out. A silent server holds the user up for 10 seconds at most. */
export async function submitLogoutRecord(publicName: string, record: LogoutRecord) {
  const { data } = await http.delete(`${siteHost('logoutRecord', publicName)}/auth/mobile`, {
    data: record,
    headers: { Authorization: `Bearer ${record.token}` },
    timeout: 10_000,
  });
  return data;
}
