/*
 * Offers the form for issuing oil and grease, records each issue and lists those of one person. A
 * recorded issue also moves the unit's hour meter forward, so one request changes two things on
 * the site object. A separate service tells which lubricants a storage holds, drawing on the same
 * list as the form, so that the ids chosen there can be resolved when the issue is saved.
 */
import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import type { Site } from '../site.ts';
import { lubricants } from './lubricantBook.ts';

/** The site's list has never been tidied: some names end in blanks. */
const storages = [
  { type: 'Tank', code_number: 'TANK WORKSHOP' },
  { type: 'Truck', code_number: 'LT6001  ' },
  { type: 'Truck', code_number: 'GREASE TRUCK 02' },
];
const locations = ['Workshop', 'Pit Stop 1', 'Pit Stop 2', 'Pit Utara', 'Pit Selatan'];
const components = ['Engine', 'Transmission', 'Hydraulic Tank', 'Final Drive', 'Swing Machinery', 'Bucket & Arm Pin'];
const positions = ['Front', 'Rear', 'LH', 'RH', 'Center'];
const statuses = [
  { value: 'T', text: 'Top Up' },
  { value: 'S', text: 'Service' },
  { value: 'B', text: 'Breakdown' },
];

/** Oil and grease, from the storages to the units. */
export const lubricationApi = (site: Site) =>
  new Hono()
    .get('/oilgreaseForm/:nrp', (c) =>
      c.json({
        storage: storages,
        location: locations.map((nama, place) => ({ id: 41 + place, nama })),
        unit: site.units.map(({ cn }) => ({ code_number: cn })),
        component: components.map((component, place) => ({ id_component: 61 + place, component })),
        position: positions.map((position) => ({ position })),
        status: statuses,
        type: lubricants,
      }),
    )
    .get('/oilgreaseHistorical/:nrp', (c) =>
      c.json({ data: site.lubricantIssues.filter(({ nrp }) => nrp === c.req.param('nrp')) }),
    )
    .post('/oilgreaseFinish', async (c) => {
      const { nrp = '', hm = '', qty, unit: cn = '', type } = (await c.req.json()) as Record<string, string>;
      // Looked up before anything is written, so an unknown unit leaves both the meter and the
      // book of issues untouched.
      const unit = site.unitOf(cn);
      if (!unit) return c.json({ message: 'Unit tidak dikenal' }, 400);
      // The meter never runs backwards: at 18249.7, a reading of 18251 is taken over, while 18200
      // leaves it as it is. The issue itself still keeps the reading as it was sent.
      unit.hm = Math.max(unit.hm, Number(hm));
      const time = site.now();
      // Put in front, because the book is kept newest first. The Swedish locale writes the time as
      // 2026-03-02 05:30:00, the form that created_date has elsewhere.
      site.lubricantIssues.unshift({
        nrp,
        tanggal: site.date(),
        created_date: time.toLocaleString('sv-SE'),
        unit: cn,
        hm,
        qty: Number.parseFloat(qty ?? ''),
        jenis_oilgrease: lubricants.find(({ id_oil_grease }) => id_oil_grease === Number(type))?.jenis ?? '',
      });
      return c.json({ message: 'Transaksi tersimpan' });
    });

/** What each storage holds, on a service beside the site's own. */
export const lubricantMasterData = () =>
  new Hono().get(
    `/https/:host{${settings.siteHostLabels.masterData}\\..+}/master-oil/detail-oil-by-unit/:storage`,
    (c) => {
      // A storage is judged by its name alone, in upper or lower case: 'GREASE TRUCK 02' holds
      // just the grease, 'TANK WORKSHOP' everything but the grease.
      const isHeld = ({ jenis }: (typeof lubricants)[number]) =>
        jenis.startsWith('Grease') === /grease/i.test(c.req.param('storage'));
      const held = lubricants
        .filter(isHeld)
        .map(({ id_oil_grease, jenis, uom }) => ({ idOilGrease: id_oil_grease, jenis, uom }));
      return c.json({ data: { data: { oils: held } } });
    },
  );
