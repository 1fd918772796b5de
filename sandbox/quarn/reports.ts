/*
 * Serves reports whose real addresses lie on other hosts, with scheme and host as the first parts
 * of the path. Each route reads its dates from the query and passes the site to a report function
 * as its mine book; densities alone are fixed.
 */
import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import type { Site } from '../site.ts';
import { gainLossReport } from './gainLoss.ts';
import { deviceReport, hoursByModel, type Measure } from './mineReports.ts';

const { gainLoss, deviceReports } = settings.siteHostLabels;
const headOffice = `/${settings.headOfficeReportsRoot.replace('://', '/')}`;

/** Tons of a bcm of overburden. The other sites have sent none. */
const densities = [
  { site: 'VUK', value: 2.46 },
  { site: 'QO', value: 2.38 },
  { site: 'LOV', value: 2.51 },
];

/** Reports of the mine that don't come from the site's own server. */
export const mineReportServices = (site: Site) =>
  new Hono()
    .get(`/https/:host{${gainLoss}\\..+}/v7/gain-loss/overburden/summary/report`, (c) => {
      const { startDate = '', endDate = '', pit } = c.req.query();
      return c.json({ data: { fleet: gainLossReport(site, startDate, endDate, pit) } });
    })
    .get(`${headOffice}/v2/operation/PAUAbyModel`, (c) => {
      const { start = '', end = '' } = c.req.query();
      return c.json(hoursByModel(site, start, end));
    })
    .get(`${headOffice}/v2/density/current`, (c) => c.json({ data: densities }))
    .get(
      `/https/:host{${deviceReports}\\..+}/v1/operations/reports/devices/productions/:measure{payloads|speed|empty-stop}`,
      (c) => {
        // The route's pattern lets through just three measures, each of them a Measure, so the
        // cast below can't bring an unknown one into the report.
        const { startedAt = '', endedAt = '' } = c.req.query();
        return c.json({ data: deviceReport(site, c.req.param('measure') as Measure, startedAt, endedAt) });
      },
    );
