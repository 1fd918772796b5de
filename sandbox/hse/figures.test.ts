/*
 * Runs one test for each pair of a report kind and its page in the figures. Each reads today's
 * count, files a report through the report API and reads the count again. Both APIs get the same
 * site object, and through it the new report reaches the figures.
 */
import { expect, test } from '@playwright/test';
import { createSite } from '../site';
import { safetyAnalytics } from './figures';
import { safetyReportApi } from './reports';

for (const [kind, page] of [
  ['coaching', 'coaching-conceling'],
  ['wakeupcall', 'wake-up-call'],
  ['pkritis', 'critical-work'],
  ['meeting', 'safety-meeting'],
  ['inspeksi', 'inspection'],
] as const)
  test(`${kind}: what is filed today adds to the figures that everybody sees`, async () => {
    // The clock stands still on 2 March, so the last daily entry is that day although the period
    // asked for runs to 8 March.
    const site = createSite(() => new Date('2026-03-02T13:30'));
    const figures = safetyAnalytics(site);
    const query = 'startedDate=2026-03-01&endedDate=2026-03-08';
    const countToday = async () => {
      const reply = await figures.request(`/https/safety.tvo-haz.alt/v1/sap/${page}/report?${query}`);
      return (await reply.json()).data.daily.at(-1);
    };
    const before = await countToday();
    const body = new FormData();
    for (const [part, value] of Object.entries({ nrp: '20871', tanggal: '2026-03-02', lokasi: '11' }))
      body.append(part, value);
    body.append('receipt', new File(['photo'], 'photo.jpg'));
    await safetyReportApi(site).request(`/${kind}`, { method: 'POST', body });
    expect(await countToday()).toEqual({ date: '2026-03-02', frequency: before.frequency + 1 });
  });
