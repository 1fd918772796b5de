/*
 * Calls four functions of the site client against a sandbox server and checks the full address
 * that each one asks, what comes back, and the type that a failed call bears. The gateway variable
 * is set before the client is imported, and the import waits for it. Each row is answered twice on
 * the same route, first with a body, then with a 500.
 */
import { expect, test } from '@playwright/test';
import { useAlerts } from '@/platform/alerts';
import { startSandbox } from '../../../sandbox/server.ts';

test('what else can be asked of the sites, and what fails', async () => {
  const sandbox = await startSandbox();
  process.env.EXPO_PUBLIC_GATEWAY = `${sandbox.address}/sandbox`;
  const client = await import('./safetyAchievement');
  const site = 'tvo-vaj.alt';
  const days = ['2026-03-01', '2026-03-02'] as const;
  const devices = '/hpr/v1/production/device';
  const speeds = `${devices}/speed-by-gps?startDate=2026-03-01&endDate=2026-03-02&startDist=0&endDist=500`;
  // A row without a third entry expects the site itself as the type; the last one expects its tag,
  // 'HD'.
  for (const [ask, url, type = site] of [
    [
      () => client.getSapCloseRate(site, ...days),
      `https://safety.${site}/v1/sap/summary?startDate=2026-03-01&endedDate=2026-03-02`,
    ],
    [
      () => client.getTelemetryData(site, ...days, 'speed'),
      `https://device-data.${site}${devices}/speed?startDate=2026-03-01&endDate=2026-03-02`,
    ],
    [() => client.getGpsData(site, ...days, 0, 500), `https://device-data.${site}${speeds}`],
    [() => client.getDravikGpsData('HD', ...days, 0, 500), `https://device-data.tvo-qo.alt${speeds}`, 'HD'],
  ] as const) {
    const call = `GET ${url.split('?')[0]}`;
    sandbox.reply(call, (c) => c.json({ from: type }));
    const answer = await ask();
    // The two GPS calls resolve to nothing and alert their reply as JSON, so for them the title of
    // the latest alert is parsed instead.
    expect(answer ?? JSON.parse(useAlerts.getState().at(-1)?.title ?? '')).toEqual({ from: type });
    expect(sandbox.received.at(-1)?.url).toBe(url);
    sandbox.reply(call, (c) => c.json({}, 500));
    await expect(ask()).rejects.toMatchObject({ error: { status: 500 }, type });
  }
  sandbox.stop();
});
