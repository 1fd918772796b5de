/*
 * Shows technical reports to the person whose level they wait for and takes decisions on many at
 * once. Both routes find the person by the bearer token and go by that person's own level.
 * Decisions change `site.technicalReports` directly: a report moves on to the next level or leaves
 * the list.
 */
import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import { SIGNED_OUT } from '../auth.ts';
import type { Site } from '../site.ts';

const { technicalReports } = settings.siteHostLabels;

/** The service beside each site's own server that keeps the technical analysis reports. */
export function technicalReportService(site: Site) {
  const reports = `/https/:host{${technicalReports}\\..+}/reports/:side{gl|sh}`;
  const personOf = (authorization = '') => site.personOf(authorization.replace('Bearer ', ''));

  return new Hono()
    .get(`${reports}/lists`, (c) => {
      const person = personOf(c.req.header('Authorization'));
      if (!person) return c.json(SIGNED_OUT, 401);
      return c.json({ data: site.technicalReports.filter(({ waitsFor }) => waitsFor === person.level) });
    })
    .patch(`${reports}/bulk`, async (c) => {
      const person = personOf(c.req.header('Authorization'));
      if (!person) return c.json(SIGNED_OUT, 401);
      const { taReports } = (await c.req.json()) as { taReports: { id: number; status: string }[] };
      for (const { id, status } of taReports) {
        // A report that waits for another level isn't found and is skipped without an error, as is
        // an unknown id.
        const report = site.technicalReports.find((report) => report.id === id && report.waitsFor === person.level);
        if (!report || status === 'POSTPONED') continue;
        // A yes from `GL` hands the report on: 71 then waits for `SH`. A yes from `SH`, or a no
        // from either, ends it.
        if (status === 'YES' && person.level === 'GL') report.waitsFor = 'SH';
        else site.technicalReports.splice(site.technicalReports.indexOf(report), 1);
      }
      return c.json({ message: 'Keputusan tersimpan' });
    });
}
