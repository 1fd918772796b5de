/*
 * Lists a person's attendance and checks them out. The token decides who is meant; it comes in the
 * query for the list and in the body for the check-out, and an unknown one gets 401.
 */
import { Hono } from 'hono';
import { SIGNED_OUT } from './accounts.ts';
import type { Site } from './site.ts';

/** Attendance at a site: who came and went when. */
export const attendanceApi = (site: Site) =>
  new Hono()
    .get('/kehadiran2', (c) => {
      const person = site.personOf(c.req.query('token'));
      return person ? c.json({ attendance: site.recordsOf(person.nrp) }) : c.json(SIGNED_OUT, 401);
    })
    .post('/ckOut', async (c) => {
      const person = site.personOf(((await c.req.json()) as { token: string }).token);
      if (!person) return c.json(SIGNED_OUT, 401);
      // False when the person isn't checked in; the reply is then still 200, with `status` 0.
      const isDone = site.checkOut(person.nrp);
      const message = isDone ? 'Absen keluar berhasil' : 'Anda belum absen masuk';
      return c.json({ checkOutProcess: { status: isDone ? 1 : 0, message } });
    });
