/*
 * Reads and extends the site's list of inductions: the form shows an employee's last one, a post
 * adds another, and the history and detail routes read them back. The id_stin given in the history
 * is what the detail route looks up.
 */
import { Hono } from 'hono';
import type { Site } from '../site.ts';

/** Inductions after leave. */
export const inductionApi = (site: Site) => {
  // Keeps the order of the list, so the first match is taken as the employee's latest.
  const of = (wanted: string) => site.inductions.filter(({ nrp }) => nrp === wanted);
  const positionOf = (wanted: string) => site.people.find(({ nrp }) => nrp === wanted)?.posisi;

  return new Hono()
    .get('/induksiForm/:nrp', (c) => {
      const person = site.people.find(({ nrp }) => nrp === c.req.param('nrp'));
      // An unknown employee gets an empty list with a normal status.
      if (!person) return c.json({ personal: [] });
      const { nrp, nama, posisi } = person;
      return c.json({ personal: [{ nrp, nama, posisi, tanggal_induksi_terakhir: of(nrp)[0]?.tgl_induksi ?? null }] });
    })
    .post('/induksi', async (c) => {
      const body = (await c.req.json()) as Record<string, string>;
      const { p_nrp: nrp = '', p_tgl_induksi: tgl_induksi = '' } = body;
      // One induction per employee and day, because the id is made of just these two: 20871 on
      // 2026-03-02 becomes STIN-20260302-20871.
      if (of(nrp).some((induction) => induction.tgl_induksi === tgl_induksi))
        return c.json({ message: 'Induksi tanggal ini sudah ada' }, 409);
      // Added at the front, since the form reads the last induction from the first match.
      site.inductions.unshift({
        id_stin: `STIN-${tgl_induksi.replaceAll('-', '')}-${nrp}`,
        nrp,
        tgl_induksi,
        health: {
          tekanan_darah: body.p_tkn_darah,
          nadi: body.p_nadi,
          suhu_tubuh: body.p_sh_tubuh,
          saturasi_oksigen: body.p_saturasi,
          pernafasan: body.p_pernafasan,
        },
        late: body.p_note ?? null,
      });
      return c.json({ message: 'Data induksi tersimpan' });
    })
    .get('/induksiHistory/:nrp', (c) =>
      c.json(of(c.req.param('nrp')).map(({ id_stin, tgl_induksi }) => ({ id_stin, tgl_induksi }))),
    )
    .get('/induksiDetail', (c) => {
      const induction = site.inductions.find(({ id_stin }) => id_stin === c.req.query('id'));
      if (!induction) return c.json({ message: 'Induksi tidak ditemukan' }, 404);
      const { nrp, tgl_induksi, health, late } = induction;
      // Only the date of the next leave moves, 56 days from today; the other leave figures are
      // fixed.
      return c.json({
        personal: { tgl_induksi, nrp, posisi: positionOf(nrp) },
        kondisi_kesehatan: health,
        stout: { telat_datang_cuti: late, cuti_besar: 0, cuti_tahunan: 9, cuti_berikutnya: site.date(56) },
      });
    });
};
