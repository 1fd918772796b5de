import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import type { Site } from '../site.ts';

const { goodsRequests } = settings.siteHostLabels;

/** The service beside each site's own server that decides goods requests item by item. */
export const goodsRequestService = (site: Site) =>
  new Hono().get(`/https/:host{${goodsRequests}\\..+}/rkb/v1/approval`, (c) => {
    const isLeader = site.people.some(({ nrp, level }) => nrp === c.req.query('nrp') && level === 'GL');
    return c.json({ data: isLeader ? [{ id: 'RKB-0412' }] : [] });
  });
