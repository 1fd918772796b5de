/*
 * Answers two requests about hour meters from the site's state: one stores the closing reading in
 * a person's attendance, the other lists a reading dated yesterday for whoever holds a valid
 * token.
 */
import { Hono } from 'hono';
import { SIGNED_OUT } from './auth.ts';
import type { Site } from './site.ts';

/** Units and their hour meters at a site. */
export const operationApi = (site: Site) =>
  new Hono()
    .put('/hmStop', async (c) => {
      const { nrp, hm, lokasi } = (await c.req.json()) as Record<'nrp' | 'hm' | 'lokasi', string>;
      const status = site.attendance.get(nrp);
      // Covers both a person without attendance and one whose attendance has no start reading.
      if (!status?.hmStart) return c.json({ message: 'Unit belum dioperasikan' }, 400);
      // Replaces the record with a copy, so the fields not named here survive.
      site.attendance.set(nrp, { ...status, hmStop: hm, parkingLocation: lokasi });
      return c.json({ message: 'HM stop tersimpan' });
    })
    .get('/hm2', (c) => {
      if (!site.personOf(c.req.query('token'))) return c.json(SIGNED_OUT, 401);
      return c.json({ hm: [{ tanggal: site.date(-1), unit: 'EX2041', hm_start: 18238.1, hm_stop: 18250.4 }] });
    });
