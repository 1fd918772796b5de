import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import type { Site } from '../site.ts';
import { summaryOf } from './summary.ts';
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

/** Each site's safety figures. */
export const safetyAnalytics = (site: Site) =>
  new Hono()
    .get(`${host}/safety/sap/personal/achievement`, (c) =>
      c.json({ act_sap: safetyFigures(site, c.req.query('nrp'), 4) }),
    )
    .get(`${host}/v1/sap/summary`, (c) => {
      const { startedDate = '', endedDate = '' } = c.req.query();
      const domain = (c.req.param('host') ?? '').slice(label.length + 1);
      const summary = (kind: CountedKind) => summaryOf(reportsAt(site, domain, kind, startedDate, endedDate));
      return c.json({ data: { tta: summary('tta'), kta: summary('kta') } });
    });
