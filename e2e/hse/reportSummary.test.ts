/*
 * Drives the safety summary page against canned answers and checks which reports it asks for and
 * what its charts say in their accessible names. Requests are read back through askedOf in the
 * order they came in, so the taps and the expected lists have to keep the same order. The dates
 * follow from the clock, which the sandbox fixture holds at 2 March 2026.
 */
import type { Page } from '@playwright/test';
import { button, expect, openPage, test } from '../journey.ts';

const host = 'https://safety.tvo-haz.alt/v1/sap/';

/**
 * The gaps are deliberate: a day without a frequency, a department without a percent and no
 * location at all show how the charts put missing figures into words.
 */
const summary = {
  tta: {
    daily: [{ date: '2026-03-02', frequency: 5 }],
    department: [{ department: 'PLT', percent: 60 }],
    kategori: [{ name: 'APD', percent: 100, chartColor: '#123456' }],
  },
  kta: {
    daily: [{ date: '2026-03-01', frequency: 4 }, { date: '2026-03-02' }],
    department: [{ department: 'PLT', percent: 33.3 }, { department: 'SHE' }],
    status: [{ status: 'Open', percent: 100 }],
  },
};

const choose = (page: Page, tab: string) => page.getByRole('tab', { name: tab, exact: true }).click();

/** What the charts tell whoever can't see them. */
const chartsOf = (page: Page) =>
  page.getByRole('img', { name: ':' }).evaluateAll((charts) => charts.map((chart) => chart.getAttribute('aria-label')));

/**
 * The empty list drops requests to other hosts; what stays is the path with its query, such as
 * "summary?startedDate=...".
 */
const askedOf = ({ received }: { received: { url: string }[] }) =>
  received.flatMap(({ url }) => (url.startsWith(host) ? [url.slice(host.length)] : []));

/**
 * Date.UTC carries day 32 over into February, so counting days from 1 January is enough; the
 * frequency is the index, which makes the last day 364.
 */
const year = Array.from({ length: 365 }, (_, day) => ({
  date: new Date(Date.UTC(2025, 0, 1 + day)).toISOString().slice(0, 10),
  frequency: day,
}));

test('each tab asks for its own report of the next seven days', async ({ page, open, sandbox }) => {
  sandbox.reply(`GET ${host}summary`, (c) => c.json({ data: summary }));
  sandbox.reply(`GET ${host}inspection/report`, (c) => c.json({ data: { daily: year } }));
  await open({ nrp: '20871' });
  await openPage(page, 'SummaryKtaTta');
  await expect(button(page, 'Mon Mar 02 2026 ~ Mon Mar 09 2026')).toBeVisible();
  await choose(page, 'KTA & TTA');
  // Days of both halves are added up and sorted (nothing + 5 on 2 March), while departments are
  // listed one after the other, TTA first, so PLT stands there twice.
  await expect
    .poll(() => chartsOf(page))
    .toEqual([
      'KTA & TTA DAYLI TREND: 2026-03-01: 4, 2026-03-02: 5',
      'KTA & TTA DEPARTMENT REPORT: PLT (60%), PLT (33.3%), SHE (-%)',
      'KTA & TTA STATUS: Open : (100%) ',
      'KTA & TTA LOCATION: -',
      'KTA & TTA CATEGORY: APD : (100%) ',
    ]);

  // Colours are the server's, or new ones with each drawing.
  const slices = page.locator('[aria-label^="KTA & TTA DEPARTMENT"] path');
  const colours = () => slices.evaluateAll((paths) => paths.map((path) => path.getAttribute('fill')));
  const before = await colours();
  // Opening the calendar draws the charts again, which changes the department colours but not the
  // one the server gave for APD.
  await button(page, / ~ /).click();
  await expect.poll(colours).not.toEqual(before);
  await expect(page.locator('path[fill="#123456"]')).toHaveCount(1);
  await button(page, 'Tutup').click();

  const others = {
    TTA: 'summary',
    'COACHING CONCELING': 'coaching-conceling/report',
    'WAKE UP CALL': 'wake-up-call/report',
    'PEKERJAAN KRITIS': 'critical-work/report',
    'SAFETY MEETING': 'safety-meeting/report',
    OBSERVASI: 'inspection/report',
    INSPEKSI: 'inspection/report',
  };
  for (const tab of Object.keys(others)) await choose(page, tab);
  // Opening the page asks for the summary once and the KTA & TTA tab asks again, before the tabs
  // of the loop.
  const routes = ['summary', 'summary', ...Object.values(others)];
  await expect
    .poll(() => askedOf(sandbox))
    .toEqual(routes.map((route) => `${route}?startedDate=2026-03-02&endedDate=2026-03-09`));
  await expect(page.getByRole('img', { name: /TREND: 2025-01-01: 0, .*, 2025-12-31: 364$/ })).toBeVisible();
  await expect(page.getByText(/^2025-/)).toHaveCount(5); // as many days as have room for their names
});

test('another range loads at once for some tabs, and for the others when they are chosen again', async ({
  page,
  open,
  sandbox,
}) => {
  // Each answer has the requested first day as its one date, so a chart's name tells which range
  // it was loaded for.
  for (const kind of ['safety-meeting', 'wake-up-call', 'inspection'])
    sandbox.reply(`GET ${host}${kind}/report`, (c) =>
      c.json({ data: { daily: [{ date: c.req.query('startedDate'), frequency: 1 }] } }),
    );
  await open({ nrp: '20871' });
  await openPage(page, 'SummaryKtaTta');
  const trend = (text: string) => page.getByRole('img', { name: text, exact: true });
  const tap = async (...days: string[]) => {
    await button(page, /Select Range Date| ~ /).click();
    for (const day of days) await button(page, new RegExp(`${day} Mar 2026`)).click();
    await button(page, 'Tutup').click();
  };
  await choose(page, 'SAFETY MEETING');
  await expect(trend('SAFETY MEETING TREND: 2026-03-02: 1')).toBeVisible();
  // The later day is tapped first, yet the range runs from 10 to 20. This tab keeps its old chart.
  await tap(' 20', ' 10');
  await expect(button(page, 'Tue Mar 10 2026 ~ Fri Mar 20 2026')).toBeVisible();
  await expect(trend('SAFETY MEETING TREND: 2026-03-02: 1')).toBeVisible();
  // One day alone starts a new range that has no end yet, so the next tab has nothing to ask for
  // and stays empty even once 14 completes it.
  await tap(' 12');
  await choose(page, 'WAKE UP CALL');
  await tap(' 14');
  await expect(trend('WAKE UP CALL TREND: -')).toBeVisible();

  await choose(page, 'OBSERVASI');
  await expect(trend('OBSERVASI DAYLI TREND: 2026-03-12: 1')).toBeVisible();
  await tap(' 16', ' 17');
  await expect(trend('OBSERVASI DAYLI TREND: 2026-03-16: 1')).toBeVisible();

  sandbox.reply(`GET ${host}inspection/report`, (c) => c.text('oops', 500));
  // Listening starts before the taps, or the message could pass unheard.
  const failure = page.waitForEvent('console', (message) => message.text().startsWith('error '));
  await tap(' 18', ' 19');
  await failure;
  await expect(trend('OBSERVASI DAYLI TREND: 2026-03-16: 1')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  // The first request, made on opening the page, is cut off. No wake-up-call line may appear here.
  expect(askedOf(sandbox).slice(1)).toEqual([
    'safety-meeting/report?startedDate=2026-03-02&endedDate=2026-03-09',
    'inspection/report?startedDate=2026-03-12&endedDate=2026-03-14',
    'inspection/report?startedDate=2026-03-16&endedDate=2026-03-17',
    'inspection/report?startedDate=2026-03-18&endedDate=2026-03-19',
  ]);
});
