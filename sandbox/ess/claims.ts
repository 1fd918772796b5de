import { Hono } from 'hono';
import type { Site } from '../site.ts';

/** Medical claims, collected receipt by receipt until they are sent. */
export const claimApi = (site: Site) =>
  new Hono()
    .get('/claimForm/:nrp', (c) => c.json(site.openClaimOf(c.req.param('nrp'))))
    .get('/claimHistorical/:nrp', (c) =>
      c.json(site.filedClaims.filter(({ nrp }) => nrp === c.req.param('nrp')).map(({ nrp: _, ...claim }) => claim)),
    );
