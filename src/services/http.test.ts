/*
 * Runs real clients from `createHttpClient` over fake adapters, so that the interceptors are
 * tested without a network. An adapter stands where axios would send: it answers, loses the line
 * or reports upload progress, and the tests check the code and text that come out. Several cases
 * depend on real timers, so their waits and time-outs must keep their order when changed.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { expect, test } from '@playwright/test';
import { type AxiosAdapter, AxiosError, CanceledError } from 'axios';
import { afterSending, createHttpClient } from './http';

process.env.EXPO_PUBLIC_GATEWAY = 'http://localhost/sandbox'; // whole: there is no page whose address it could take

const url = 'https://site.example/status';

// Both adapters throw the same error. Only the elapsed time differs: 60 ms exceeds the limit of
// 50, while 0 ms is far below a minute.
for (const [what, timeout, ms, code] of [
  ['a connection lost at once is a lost connection', 60_000, 0, 'ERR_NETWORK'],
  ['one lost when the time is over is a time-out: Android tells no difference', 50, 60, 'ECONNABORTED'],
] as const)
  test(what, async () => {
    const client = createHttpClient({
      timeout,
      adapter: async (config) => {
        await wait(ms);
        throw new AxiosError('Network Error', 'ERR_NETWORK', config);
      },
    });
    await expect(client.get(url)).rejects.toMatchObject({ code });
  });

/**
 * In axios the adapter itself applies `validateStatus`. This one does not, so even a 502 resolves
 * and reaches the handler for successful replies.
 */
const answering =
  (data: unknown, status = 200): AxiosAdapter =>
  async (config) => ({ data, config, status, statusText: '', headers: {} });

for (const [what, body, isAnswer] of [
  ['a web page', '<!DOCTYPE html><title>Wi-Fi</title>', false],
  ['a web page after blanks', '\n  <html lang="id">', false],
  ['a page that begins with a script', '<script>location = "/login"</script>', false],
  ['nothing', '', true],
  ['a plain text', 'OK', true],
  ['a record that quotes a page', { message: '<html>' }, true],
] as const)
  test(`${what} is ${isAnswer ? 'an answer' : 'no answer of a server'}`, async () => {
    const reply = createHttpClient({ adapter: answering(body), validateStatus: () => true }).post(url, {});
    if (isAnswer) expect((await reply).data).toEqual(body);
    else await expect(reply).rejects.toMatchObject({ code: 'ERR_NETWORK', status: undefined, data: undefined });
  });

test('the page of an overloaded server is not taken for that of a hotspot', async () => {
  const adapter = answering('<html><title>502 Bad Gateway</title></html>', 502);
  const reply = createHttpClient({ adapter, validateStatus: null }).get(url);
  // The code is ERR_NETWORK for a hotspot's page too; the text, chosen by status, tells them
  // apart.
  await expect(reply).rejects.toThrow('Server sedang bermasalah (502). Coba lagi nanti.');
});

const losingTheLine =
  (loaded: number): AxiosAdapter =>
  async (config) => {
    // Only `loaded` reaching `total` marks a request as sent: 450 of 900 does not, 900 of 900
    // does.
    config.onUploadProgress?.({ loaded, total: 900 } as never);
    throw new AxiosError('Network Error', 'ERR_NETWORK', config);
  };

/**
 * Written out here instead of imported, so a changed wording in the client fails these tests.
 */
const IN_DOUBT = 'Permintaan ini mungkin sudah tercatat. Periksa riwayat sebelum mengirim lagi.';
/**
 * Rejects with a reply attached, so it takes the failure path. Its own message settles the doubt
 * that a bare 503 would leave.
 */
const refusing: AxiosAdapter = async (config) => {
  throw new AxiosError('', '', config, undefined, await answering({ message: 'Sedang dirawat' }, 503)(config));
};
for (const [what, adapter, text] of [
  ['half a form has not arrived', losingTheLine(450), 'Tidak dapat terhubung ke server. Periksa jaringan Anda.'],
  ['a whole one without an answer may have', losingTheLine(900), `Server tidak menjawab. ${IN_DOUBT}`],
  [
    'so may one behind a busy gateway',
    answering('Gateway Timeout', 504),
    `Server sedang bermasalah (504). ${IN_DOUBT}`,
  ],
  ['a busy server has not refused it', answering('<html>', 429), 'Server sedang bermasalah (429). Coba lagi nanti.'],
  ['a server that speaks for itself has refused it', refusing, 'Sedang dirawat'],
] as const)
  test(what, async () => {
    // `afterSending` returns the failure instead of throwing it, so `catch` yields it as a value.
    const failure = await createHttpClient({ adapter, validateStatus: null }).post(url, {}).catch(afterSending);
    expect(failure).toMatchObject({ message: text });
  });

/** Sends a piece every 30 ms, or the whole `size` as one, and gives up when it is told to. */
const sendingPieces =
  (pieces: number, size?: number): AxiosAdapter =>
  async (config) => {
    // The client has put its own signal in the config by now, so this fires for a stalled upload
    // as well as for a caller's abort.
    const stopped = new Promise<never>((_, reject) =>
      config.signal?.addEventListener?.('abort', () => reject(new CanceledError(undefined, config))),
    );
    for (let sent = 1; sent <= pieces; sent++) {
      await Promise.race([wait(30), stopped]);
      // Without `size` the total is undefined, so the upload never counts as sent and gets no
      // extra time for its last bytes.
      config.onUploadProgress?.({ loaded: size ?? sent, total: size } as never);
    }
    return Promise.race([
      pieces > 1 ? answering('OK')(config) : wait(200).then(() => answering('OK')(config)),
      stopped,
    ]);
  };

test('an upload has time as long as some of it goes out, and then the longer, the larger it is', async () => {
  const upload = (...sending: Parameters<typeof sendingPieces>) =>
    createHttpClient({ timeout: 80, adapter: sendingPieces(...sending) }).post(url, new FormData());
  const timeOut = { code: 'ECONNABORTED', message: 'Server tidak menjawab. Coba lagi.' };
  // Six pieces take about 180 ms, more than the limit of 80, but no gap between them exceeds some
  // 30 ms.
  expect((await upload(6)).data).toBe('OK');
  await expect(upload(1)).rejects.toMatchObject(timeOut);
  // The answer comes 200 ms after the piece. For 900 bytes the client allows 900 / 2048 s, about
  // 439 ms; for 100 bytes only about 49 ms, too little even with the 80.
  expect((await upload(1, 900)).data).toBe('OK');
  await expect(upload(1, 100)).rejects.toMatchObject(timeOut);
});

test('a request that its caller cancels is no time-out', async () => {
  const stop = new AbortController();
  const client = createHttpClient({ adapter: sendingPieces(9) });
  const upload = client.post(url, new FormData(), { signal: stop.signal });
  // Axios runs the request interceptors asynchronously, so the signal is already aborted when the
  // client first looks at it.
  stop.abort();
  await expect(upload).rejects.toMatchObject({ code: 'ERR_CANCELED' });
});
