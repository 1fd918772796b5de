/*
 * Runs the device-data client against a local sandbox in place of the real services. A table of
 * calls pairs each question with the address it must reach, the body sent back and the answer
 * expected. Two routes then answer with status 500, to show the two shapes in which a failure
 * arrives.
 */
import { expect, test } from '@playwright/test';
import { startSandbox } from '../../../sandbox/server.ts';

const site = 'tvo-vaj.alt';

test('the questions to the device data of a site, and their answers', async () => {
  const sandbox = await startSandbox();
  process.env.EXPO_PUBLIC_GATEWAY = `${sandbox.address}/sandbox`;
  // Loaded only now, since a static import would run before the sandbox has an address to put in
  // the environment.
  const client = await import('./deviceData');
  const host = `https://device-data.${site}`;
  const queues = (region: string) => client.getQueueHistoryData('2026-03-02', '2', 'Front', site, region);
  const asked = `${host}/hpr/v1/map/fleet-in-bound?tanggal=2026-03-02&shift=2&category=Front`;
  const production = '/hpr/v1/production/device';
  for (const [ask, url, body, answer] of [
    [() => queues('Pit A & B'), `${asked}&region[]=Pit+A+%26+B`, [{ name: 'EX1' }], [{ name: 'EX1' }]],
    [() => queues(''), asked, { data: [{ name: 'EX1' }] }, [{ name: 'EX1' }]],
    [() => queues(''), asked, { data: null }, []],
    [() => client.getRegionData(site), `${host}/hpr/v1/fleet/master-region`, {}, []],
    [() => client.getCycleHistoryData('2026-03-02', site), `${host}${production}/production-date?date=2026-03-02`],
    [
      () => client.getLoaderCycleHistoryData('2026-03-02', site),
      `https://device-data-web.${site}${production}/productions-hourly?tanggal=2026-03-02&type=loader`,
    ],
    [() => client.getRealTimeEquipmentStatusData(site), `${host}${production}/monitoring`],
    [
      () => client.getCycleComparisonData('2026-03-02', site),
      `${host}${production}/production-raw-detail?tanggal=2026-03-02`,
    ],
    [
      () => client.getPayloadDistributionData('2026-03-01', '2026-03-02', site, 'speed'),
      `${host}/dravik/speed?startedDate=2026-03-01&endedDate=2026-03-02`,
    ],
    [client.getObDensityData, 'https://reports.tarvo.example/v2/density/current'],
  ] as const) {
    // Registered without the query, which is compared below. A row without a body gets { data: 7 }
    // and must give it back unchanged.
    sandbox.reply(`GET ${url.split('?')[0]}`, (c) => c.json(body ?? { data: 7 }));
    expect(await ask()).toEqual(answer ?? { data: 7 });
    // decodeURI turns %5B%5D into [] but leaves %26 alone, so an unescaped & in "Pit A & B" would
    // still fail.
    expect(decodeURI(sandbox.received.at(-1)?.url ?? '')).toBe(decodeURI(url));
  }

  for (const path of ['/hpr/v1/fleet/master-region', `${production}/production-raw-detail`])
    sandbox.reply(`GET ${host}${path}`, (c) => c.json({}, 500));
  const failure = { name: 'RequestFailure', status: 500 };
  // Questions through askSite wrap the failure with the site's domain; the comparison calls http
  // directly and rejects with the bare failure.
  await expect(client.getRegionData(site)).rejects.toMatchObject({ error: failure, type: site });
  await expect(client.getCycleComparisonData('2026-03-02', site)).rejects.toMatchObject(failure);
  sandbox.stop();
});
