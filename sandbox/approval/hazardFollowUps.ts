/*
 * Lists the hazards that a person has to follow up, serves their photos and takes in the result. A
 * follow-up is written onto the hazard in `site.hazards`, and `hazardsFor` reads the same objects,
 * so a closed hazard is gone from the next list while one in progress stays.
 */
import { Hono } from 'hono';
import { site as sites } from '../../src/config/site.ts';
import { colleagues } from '../hse/lists.ts';
import { sendPicture } from '../sendPicture.ts';
import type { Site } from '../site.ts';

/** The hazards that somebody still has to remove. */
export const hazardsFor = (site: Site, nrp: string) =>
  site.hazards.filter(({ pic_nrp, status }) => pic_nrp === nrp && !status.startsWith('Close'));

/**
 * Codes as the form sends them. Another code finds nothing here and is answered with 404, like an
 * unknown hazard.
 */
const STATUSES: Record<string, string> = { 1: 'Progress', 3: 'Closed' };

/** The follow-up of reported hazards. */
export const hazardFollowUpApi = (site: Site) =>
  new Hono()
    .get('/sapNeedAproveHazard/:nrp', (c) =>
      c.json(
        hazardsFor(site, c.req.param('nrp')).map((hazard) => ({
          id: hazard.id,
          dept: hazard.dept,
          lokasi: hazard.lokasi,
          hazard: hazard.kategori,
          created_date: hazard.created_date,
          kategori: 'KTA',
          nama: colleagues(site).find(({ nrp }) => nrp === hazard.pic_nrp)?.nama,
          status: hazard.status,
          deskripsi: hazard.deskripsi,
          evidance: `${sites[18]?.apiUrl.public}/api/cico/hazardEvidence/${hazard.id}.jpg`,
        })),
      ),
    )
    .get('/hazardEvidence/:file', async (c) => {
      // A hazard without a photo, or an unknown file name, gets a stock picture instead of an
      // error.
      const photo = site.hazards.find(({ id }) => `${id}.jpg` === c.req.param('file'))?.photo;
      if (!photo) return sendPicture(c, 'sandbox/assets/jumbotron/distance.png');
      return c.body(await photo.arrayBuffer(), 200, { 'Content-Type': photo.type });
    })
    .post('/aprovalHazard', async (c) => {
      const { id, p_perbaikan, p_status, p_ft_perbaikan: photo } = await c.req.parseBody();
      // Form fields arrive as text, hence the id is compared as text.
      const hazard = site.hazards.find((hazard) => String(hazard.id) === id);
      const status = STATUSES[String(p_status)];
      if (!hazard || !status) return c.json({ message: 'Laporan bahaya tidak ditemukan' }, 404);
      // A file field left empty can still arrive as a `File` of size 0, so the type alone isn't
      // enough.
      if (!(photo instanceof File) || photo.size === 0) return c.json({ message: 'Foto bukti wajib ada' }, 422);
      Object.assign(hazard, { status, followUp: { perbaikan: String(p_perbaikan), photo } });
      return c.json({ message: 'Tindak lanjut tersimpan' });
    });
