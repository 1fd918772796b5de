/*
 * Routes the requests meant for several outside services to the reports computed from the site's
 * book. The target host is part of the path, and its first label decides which service answers.
 * The handlers mostly just read the query, call a report and wrap the outcome in the envelope that
 * the route uses.
 */
import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import type { Site } from '../site.ts';
import { comparedCycles, loaderCycles, truckCycles, trucksInBound } from './cycleReports.ts';
import { deviceBook } from './devices.ts';
import { pits } from './mineBook.ts';
import { deviceReport, type Measure } from './mineReports.ts';
import { readinessOf, unitsNow } from './unitBoards.ts';

const { deviceData, deviceDataWeb, unitMasterData } = settings.siteHostLabels;
/**
 * The host must start with the label and a dot, followed by at least one more character; the
 * doubled backslash leaves an escaped dot in the pattern.
 */
const host = `/https/:host{${deviceData}\\..+}`;

/** What the devices of the fleet have recorded, and what its units do now. */
export function deviceDataService(site: Site) {
  // Built once for the service, since the book fixes its opening time here and counts the silence
  // of devices back from it. The monitoring route later cuts the label and its dot off the host,
  // and the remaining domain picks the fleet.
  const devicesAt = deviceBook(site, settings.unitStatusDomain);
  return new Hono()
    .get(`${host}/hpr/v1/fleet/master-region`, (c) => c.json({ data: pits.map((name) => ({ name })) }))
    .get(`${host}/hpr/v1/map/fleet-in-bound`, (c) => {
      // Without a region the reports cover the loaders of all pits.
      const { tanggal = '', shift, 'region[]': region } = c.req.query();
      return c.json({ data: trucksInBound(site, tanggal, Number(shift), region) });
    })
    .get(`${host}/hpr/v1/production/device/production-date`, (c) =>
      c.json({ data: truckCycles(site, c.req.query('date') ?? '') }),
    )
    .get(`/https/:host{${deviceDataWeb}\\..+}/hpr/v1/production/device/productions-hourly`, (c) =>
      c.json({ data: loaderCycles(site, c.req.query('tanggal') ?? '') }),
    )
    .get(`${host}/hpr/v1/production/device/production-raw-detail`, (c) =>
      c.json({ data: comparedCycles(site, c.req.query('tanggal') ?? '') }),
    )
    .get(`${host}/dravik/:measure{payloads|speed|empty-stop|loading-time}`, (c) => {
      const { startedDate = '', endedDate = '' } = c.req.query();
      return c.json({
        data: [{ data: deviceReport(site, c.req.param('measure') as Measure, startedDate, endedDate) }],
      });
    })
    .get(`${host}/hpr/v1/production/device/monitoring`, (c) =>
      c.json({ data: devicesAt((c.req.param('host') ?? '').slice(deviceData.length + 1)) }),
    )
    .get(`${host}/hpr/v1/fleet/unit-status`, (c) =>
      c.json({ data: unitsNow(site).map((unit) => ({ codenumber: unit.cn, statusUnit: readinessOf(unit) })) }),
    )
    .get(`/https/:host{${unitMasterData}\\..+}/v1/report/today/unit-all`, (c) => c.json({ data: unitsNow(site) }));
}
