/*
 * Serves the unit operations of a site over HTTP, while the state itself stays in the site's book
 * of units. Handlers read the query or body, look up the person or unit, and leave starting,
 * moving and stopping to the site. An operation has to be started before it can be moved or
 * stopped, and readings arrive as text and are turned into numbers on the way in.
 */
import { Hono } from 'hono';
import { SIGNED_OUT } from '../auth.ts';
import type { Site } from '../site.ts';
import { allActivities, describeActivity, subActivitiesOf } from './activities.ts';

/** Units at a site: which are free, where they stand, and who starts, moves and stops them. */
export const operationApi = (site: Site) =>
  new Hono()
    .get('/unitAvailable', (c) => {
      if (!site.personOf(c.req.query('token'))) return c.json(SIGNED_OUT, 401);
      // A unit is free while no operation on it is open, that is, while the site finds no operator
      // for it.
      const free = site.units.filter(({ cn }) => !site.operatorOf(cn));
      return c.json({ unitAvailable: free.map(({ cn, model }) => ({ code_number: cn, model })) });
    })
    .get('/parkingListUnit', (c) => c.json(site.units.map(({ cn, parking }) => ({ cn, parking }))))
    .post('/parkingLastLocation', async (c) => {
      // For an unknown unit the location is undefined, which JSON leaves out, so the answer is an
      // empty object.
      const { unit } = (await c.req.json()) as { unit: string };
      return c.json({ last_location: site.unitOf(unit)?.parking });
    })
    .get('/lastHm', (c) => c.json({ last_hm: site.unitOf(c.req.query('cn'))?.hm }))
    .get('/abcActivity', (c) => c.json(allActivities.map(({ activity }) => ({ activity }))))
    .get('/abcActivitySub', (c) => c.json(subActivitiesOf(allActivities, c.req.query('activity'))))
    .post('/startOpr', async (c) => {
      const { token, unit: cn, activity, hmStart } = (await c.req.json()) as Record<string, string>;
      const person = site.personOf(token);
      if (!person) return c.json(SIGNED_OUT, 401);
      const unit = site.unitOf(cn);
      // The nrp of whoever runs the unit now, or undefined if it is free or unknown.
      const operator = unit && site.operatorOf(unit.cn);
      // Checked before the unit, so somebody who hasn't clocked in gets this message even if the
      // unit is taken too.
      if (!site.attendance.has(person.nrp)) return c.json({ message: 'Anda belum absen masuk' }, 400);
      // An unknown unit is refused with the same message as a taken one. The person's own running
      // unit passes, and starting it again corrects the activity and start reading of the open
      // operation instead of adding another.
      if (!unit || (operator && operator !== person.nrp)) return c.json({ message: 'Unit sedang dioperasikan' }, 400);
      site.startUnit(person.nrp, unit, activity ?? '', Number(hmStart));
      return c.json({ startOprProcess: { message: 'Start operasi tersimpan' } });
    })
    .post('/stopOpr', async (c) => {
      const { token, hmStop, lokasi = '' } = (await c.req.json()) as Record<string, string>;
      const person = site.personOf(token);
      if (!person) return c.json(SIGNED_OUT, 401);
      // stopUnit returns false when the person has no open operation, and that becomes the 400.
      return site.stopUnit(person.nrp, Number(hmStop), lokasi)
        ? c.json({ stopOprProcess: { message: 'Stop operasi tersimpan' } })
        : c.json({ message: 'Unit belum dioperasikan' }, 400);
    })
    .get('/moveActivitiesForm', (c) => {
      const person = site.personOf(c.req.query('token'));
      if (!person) return c.json(SIGNED_OUT, 401);
      const running = site.runningOf(person.nrp);
      // A null unit tells the form that there is nothing to move, which is not an error here.
      if (!running) return c.json({ unit: null });
      // Turns the stored code into names: LH11 becomes "LOAD & HAUL" and "Hauling OB". An unknown
      // code comes back as both names.
      const { activity, sub } = describeActivity(running.activity);
      return c.json({
        unit: running.unit,
        lastHm: running.hm_start,
        lastActivity: activity,
        lastActivitySub: sub,
        hmRunningEstimate: 0.4,
      });
    })
    .post('/moveActivities', async (c) => {
      const { token, hmStart, activity = '' } = (await c.req.json()) as Record<string, string>;
      const person = site.personOf(token);
      // Closes the open operation at this reading and starts the next one from it, so no hours
      // fall between the two. The unit keeps its parking place.
      const hasMoved = person && site.moveUnit(person.nrp, Number(hmStart), activity);
      // The status is 200 either way, so a client has to read the message to learn whether the
      // move took place.
      return c.json({ activityMoveProcess: { message: hasMoved ? 'Successfully' : 'Unit belum dioperasikan' } });
    })
    .put('/hmStart', async (c) => {
      const { nrp = '', unit: cn, hm, activity = '' } = (await c.req.json()) as Record<string, string>;
      const unit = site.unitOf(cn);
      // This route reports failure by kode 0 in a normal answer, not by an HTTP status.
      if (!unit) return c.json({ kode: 0, hasil: 'Unit tidak dikenal' });
      site.startUnit(nrp, unit, activity, Number(hm));
      return c.json({ kode: 1, hasil: 'HM start tersimpan' });
    })
    .put('/hmStop', async (c) => {
      const { nrp = '', hm, lokasi = '' } = (await c.req.json()) as Record<string, string>;
      return site.stopUnit(nrp, Number(hm), lokasi)
        ? c.json({ message: 'HM stop tersimpan' })
        : c.json({ message: 'Unit belum dioperasikan' }, 400);
    })
    .get('/unit/:nrp', (c) => c.json(site.units.slice(0, 20).map(({ cn }) => ({ code_number: cn }))))
    .get('/roster', (c) =>
      c.json([
        { id: 1, roster: 'Shift Siang', report_interval: 4 },
        { id: 2, roster: 'Shift Malam', report_interval: 3 },
        { id: 3, roster: 'Non Shift', report_interval: 6 },
      ]),
    );
