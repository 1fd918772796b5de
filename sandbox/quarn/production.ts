/*
 * Answers requests about production and excavator activities by handing dates, shift or pit to the
 * report functions and wrapping what they return. The site serves as the mine book for them, so
 * all routes read the same hours. Only the PUT route changes anything, and the list of units for
 * that date then shows the new code.
 */
import { Hono } from 'hono';
import type { Site } from '../site.ts';
import { activities } from './activities.ts';
import { flatGainLoss, gainLossReport } from './gainLoss.ts';
import { pits } from './mineBook.ts';
import { fleetHours, loaderHours, operatorHours } from './mineReports.ts';

/** What the mine has produced, and what its excavators do. */
export const productionApi = (site: Site) =>
  new Hono()
    .post('/v6/formGainLossOb', (c) => c.json({ data: pits.map((pit) => ({ pit })) }))
    .post('/v6/gainLossOb', async (c) => {
      // Without a pit the report covers the whole mine.
      const { start = '', end = '', pit } = (await c.req.json()) as Record<string, string>;
      return c.json({ data: { fleet: gainLossReport(site, start, end, pit) } });
    })
    .post('/v2/gainLossOb', async (c) => {
      const { start = '', end = '' } = (await c.req.json()) as Record<string, string>;
      return c.json(flatGainLoss(site, start, end));
    })
    .get('/prodAllFleetHourly', (c) =>
      c.json(fleetHours(site, c.req.query('date') ?? '', Number(c.req.query('shift')))),
    )
    .get('/prodByHourly', (c) => c.json(loaderHours(site, c.req.query('tanggal') ?? '')))
    .get('/prodByHourly/:date/:nrp', (c) =>
      c.json({ message: 'Produksi per jam', data: operatorHours(site, c.req.param('date'), c.req.param('nrp')) }),
    )
    .get('/unitDaily', (c) =>
      c.json({
        units: site.activitiesOn(c.req.query('tanggal') ?? '').map((unit) => {
          // A code that the table doesn't have gives two empty texts, so both fields are there in
          // each row.
          const [abc_activity = '', abc_activity_sub = ''] = activities[unit.abc_id ?? ''] ?? [];
          return { ...unit, abc_activity, abc_activity_sub };
        }),
      }),
    )
    .put('/unitDaily', async (c) => {
      const { tanggal = '', cn = '', abc = '' } = (await c.req.json()) as Record<string, string>;
      // The order matters: changeActivity stores the code as it checks the unit, so an unknown
      // code must be turned away before the call. For an unknown unit it stores nothing and
      // returns false.
      if (!activities[abc] || !site.changeActivity(tanggal, cn, abc)) {
        return c.json({ message: 'Unit atau aktivitas tidak dikenal' }, 422);
      }
      return c.json({ message: `${cn}: ${activities[abc].join(', ')}` });
    });
