/*
 * Offers the choices for a hazard report, names who can take charge of it in a department, and
 * takes in the finished report. The form works with ids, which the last step turns back into names
 * before the hazard is added to the site.
 */
import { Hono } from 'hono';
import type { Site } from '../site.ts';
import { colleagues, conditions, locations } from './lists.ts';

/** Who can be put in charge of a hazard, by department. */
const departments: Record<string, string[]> = {
  Produksi: ['20871', '20455'],
  'Plant / Workshop': ['21102', '52066', '52110'],
  Engineering: ['35118'],
  'HCGS & Camp': ['30412'],
  SHE: ['31077'],
};

/** The hazards that employees report to another department. */
export const hazardApi = (site: Site) =>
  new Hono()
    .get('/hazardForm', (c) =>
      c.json({
        kta: conditions.map(({ id, value }) => ({ id, kta: value })),
        lokasi: locations.map(({ id, nama }) => ({ id, lokasi: nama })),
        dept: Object.keys(departments),
      }),
    )
    .get('/namaByDept/:dept', (c) => {
      // An unknown department gives an empty list, not an error.
      const members = departments[c.req.param('dept')] ?? [];
      // The order is that of the colleagues, and a number that none of them has drops out.
      const people = colleagues(site).filter(({ nrp }) => members.includes(nrp));
      return c.json(people.map(({ nrp, nama }) => ({ nrp, nama })));
    })
    .post('/hazard', async (c) => {
      const { evidence, ...body } = await c.req.parseBody();
      // An empty file counts as no photo.
      if (!(evidence instanceof File) || evidence.size === 0) return c.json({ message: 'Foto bukti wajib ada' }, 422);
      // A missing part becomes an empty text.
      const part = (name: string) => String(body[name] ?? '');
      // Form parts arrive as texts, so ids are compared as texts: '11' is stored as Pit Selatan,
      // an unknown id as an empty text.
      site.addHazard({
        nrp: part('nrp'),
        pic_nrp: part('pic_nrp'),
        dept: part('pic_dept'),
        lokasi: locations.find(({ id }) => String(id) === body.lokasi)?.nama ?? '',
        detail: part('detail'),
        kategori: conditions.find(({ id }) => String(id) === body.kta)?.value ?? '',
        kode: part('kode'),
        deskripsi: part('desk'),
        perbaikan: part('perbaikan'),
        status: part('status'),
        photo: evidence,
      });
      return c.json({ message: 'Laporan bahaya tersimpan' });
    });
