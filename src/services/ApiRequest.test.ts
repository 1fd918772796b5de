/*
 * Sends real requests through the request class and its helpers to a sandbox server that runs in
 * this process. One test goes through addresses, bodies and failures in turn. Its order matters,
 * as a later reply set for the same address takes the place of the former.
 */
import { expect, test } from '@playwright/test';
import { startSandbox } from '../../sandbox/server.ts';

const login = 'https://employee.tvo-vuk.alt/api/cico/integratedLogin';

/** The request class, with its servers played in this process. */
async function setUp() {
  const sandbox = await startSandbox();
  process.env.EXPO_PUBLIC_GATEWAY = `${sandbox.address}/sandbox`;
  // A static import would run before the gateway is set, too early for a module that reads it
  // while loading.
  return { sandbox, ...(await import('./ApiRequest')), ...(await import('./RequestHelperIndex')) };
}

test('addresses, bodies and failures of the request class', async () => {
  const { sandbox, ApiRequest, integratedLogin, getSaldo } = await setUp();
  const list = 'https://koperasi.example/list';
  sandbox.reply(`GET ${list}`, (c) => c.json({ saldo: 5 }));
  await ApiRequest.get('https://koperasi.example')({ path: 'list', params: { db: 'a b', nrp: 1 } });
  await ApiRequest.get()({ url: list, params: { ignored: 1 } });
  // The second request has a whole `url`, so its `params` are dropped.
  expect(sandbox.received.map(({ url }) => url)).toEqual([`${list}?db=a%20b&nrp=1`, list]);
  expect(await getSaldo({ url: list })).toEqual({ data: { saldo: 5 }, success: true });

  sandbox.reply(`POST ${login}`, (c) => c.json({ status: 401, message: 'Kata sandi salah' }, 401));
  const body = { nrp: '12345', password: 'x' };
  // The login helper passes the server's error body on as it is, not as an Error.
  await expect(integratedLogin({ url: login, body })).rejects.toEqual({ status: 401, message: 'Kata sandi salah' });
  expect(sandbox.received.at(-1)?.body).toBe(JSON.stringify(body));

  sandbox.reply(`GET ${list}`, (c) => c.body(null, 204));
  // An empty body is falsy, so the caller gets an object with the status instead.
  expect(await ApiRequest.get()({ url: list })).toMatchObject({ status: 204 });
  sandbox.reply(`GET ${list}`, (c) => c.json({ message: 'Tutup' }, 503));
  await expect(getSaldo({ url: list })).rejects.toThrow(/^Tutup$/);
  // No server body exists here, so the client's own failure comes through.
  await expect(ApiRequest.get()({ url: list, signal: AbortSignal.abort() })).rejects.toMatchObject({
    code: 'ERR_CANCELED',
  });
  sandbox.stop();
});
