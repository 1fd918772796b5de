import { setTimeout as wait } from 'node:timers/promises';
import { expect, test } from '@playwright/test';
import { AxiosError } from 'axios';
import { createHttpClient } from './http';

for (const [what, ms, code] of [
  ['a connection lost at once is a lost connection', 0, 'ERR_NETWORK'],
  ['one lost when the time is over is a time-out: Android tells no difference', 60, 'ECONNABORTED'],
] as const)
  test(what, async () => {
    process.env.EXPO_PUBLIC_GATEWAY = 'http://localhost/sandbox'; // whole: there is no page whose address it could take
    const client = createHttpClient({
      timeout: 50,
      adapter: async (config) => {
        await wait(ms);
        throw new AxiosError('Network Error', 'ERR_NETWORK', config);
      },
    });
    await expect(client.get('https://site.example/status')).rejects.toMatchObject({ code });
  });
