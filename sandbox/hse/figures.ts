import { type Context, Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import type { Site } from '../site.ts';
import { monthsAt } from './performance.ts';
import { reportOf, summaryOf } from './summary.ts';
import { type CountedKind, reportsAt } from './yearBook.ts';

/** Each common kind of report with the part of a plan that is asked of it, and how much of that had been done before today. */
const figures = [
  ['tta', 'tta', 1, 0.9],
  ['kta', 'kta', 1, 1],
  ['wakeUpCall', 'wakeupcall', 0.5, 0.8],
  ['safetyMeeting', 'meeting', 0.25, 1],
  ['pekerjaanKritis', 'pkritis', 0.25, 0],
  ['observasi', 'observasi', 0.25, 0.5],
  ['cnc', 'coaching', 0.25, 0],
  ['inspeksi', 'inspeksi', 0.25, 1],
] as const;

/** Safety achievement so far, of plans that add up to `plan` reports of each common kind. */
export const safetyFigures = (site: Site, nrp: string | undefined, plan: number) => ({
  ...Object.fromEntries(
    figures.flatMap(([figure, kind, share, done]) => [
      [`${figure}_act`, Math.round(plan * share * done) + site.countNewReports(nrp, kind)],
      [`${figure}_plan`, Math.round(plan * share)],
    ]),
  ),
  saya_peduli: plan,
  jml_hari: plan + 2,
});

const { safetyAnalytics: label } = settings.siteHostLabels;
const host = `/https/:host{${label}\\..+}`;
const domainOf = (c: Context) => (c.req.param('host') ?? '').slice(label.length + 1);

/** The kinds of reports that have a page of their own, each with the shares that it tells. */
const reportPages = [
  ['coaching-conceling', 'coaching', ['location']],
  ['wake-up-call', 'wakeupcall', ['condition', 'result']],
  ['critical-work', 'pkritis', ['department']],
  ['safety-meeting', 'meeting', ['department', 'location']],
  ['inspection', 'inspeksi', ['location', 'condition', 'category', 'hazard']],
] as const;

/** Each site's safety figures. */
export function safetyAnalytics(site: Site) {
  const reportsFor = (c: Context, kind: CountedKind) =>
    reportsAt(site, domainOf(c), kind, c.req.query('startedDate') ?? '', c.req.query('endedDate') ?? '');

  const api = new Hono()
    .get(`${host}/safety/sap/personal/achievement`, (c) =>
      c.json({ act_sap: safetyFigures(site, c.req.query('nrp'), 4) }),
    )
    .get(`${host}/v1/sap/summary`, (c) =>
      c.json({ data: { tta: summaryOf(reportsFor(c, 'tta')), kta: summaryOf(reportsFor(c, 'kta')) } }),
    )
    .get(`${host}/v1/safety/performance`, (c) => {
      const { startDate = '', endDate = '' } = c.req.query();
      return c.json({ data: monthsAt(site, domainOf(c), startDate, endDate) });
    });
  for (const [page, kind, lists] of reportPages)
    api.get(`${host}/v1/sap/${page}/report`, (c) => c.json({ data: reportOf(reportsFor(c, kind), lists) }));
  return api;
}
