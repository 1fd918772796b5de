/*
 * Serves attendance records in the shapes that different calls expect, ends a working day and
 * takes requests for corrections, beside a PDF about overtime. The records belong to `site`, and
 * these routes translate them: a dash stands for a time that is missing. A correction isn't
 * applied here but waits for a superior's decision.
 */
import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import { SIGNED_OUT } from '../auth.ts';
import { sendPdf } from '../sendPdf.ts';
import type { Site } from '../site.ts';
import type { Revision } from './book.ts';

/**
 * The position matters: the form offers these with ids from 3, and `/revisiAbsen` counts back from
 * there. Changing the order changes what an id means.
 */
const reasons = ['Lupa absen', 'Mesin absen rusak', 'Tugas luar', 'Pergantian shift', 'Gangguan jaringan'];

/** Attendance at a site: who came and went when, and what of it is to be corrected. */
export const attendanceApi = (site: Site) =>
  new Hono()
    .get('/kehadiran2', (c) => {
      const person = site.personOf(c.req.query('token'));
      return person ? c.json({ attendance: site.recordsOf(person.nrp) }) : c.json(SIGNED_OUT, 401);
    })
    .get('/absensi/:nrp', (c) => c.json(site.recordsOf(c.req.param('nrp'))))
    .get('/kehadiranV3', (c) => {
      const person = site.personOf(c.req.query('token'));
      if (!person) return c.json(SIGNED_OUT, 401);
      // Days without a check-out are left out of both the summary and the list: days off, a
      // forgotten check-out, and today until the person leaves.
      const days = site.recordsOf(person.nrp).filter(({ keluar }) => keluar !== '-');
      // Each day counts as a flat 11.5 hours whatever its times are, so 20 days give 230.
      return c.json({
        data: {
          summary: { total_hadir: days.length, total_jam_kerja: days.length * 11.5, rata_rata_jam: '11.5' },
          data_info: [person],
          attenden_index: days.map(({ tanggal, kode, masuk, keluar }) => ({
            tanggal,
            roster: kode,
            jam_masuk: masuk,
            jam_keluar: keluar,
            index_kehadiran: 1,
          })),
        },
      });
    })
    .post('/ckOut', async (c) => {
      const person = site.personOf(((await c.req.json()) as { token: string }).token);
      if (!person) return c.json(SIGNED_OUT, 401);
      const isDone = site.checkOut(person.nrp);
      const message = isDone ? 'Absen keluar berhasil' : 'Anda belum absen masuk';
      return c.json({ checkOutProcess: { status: isDone ? 1 : 0, message } });
    })
    .get('/revisiAbsenForm', (c) =>
      c.json({ reason: reasons.map((reason, position) => ({ id: position + 3, reason })), tgl_sekarang: site.date() }),
    )
    .get('/absInOut/:nrp/:day', (c) => {
      const { nrp, day } = c.req.param();
      // The caller gets null for a missing time, be it a dash or a day without a record.
      const timeOf = (time = '-') => (time === '-' ? null : time);
      const record = site.recordFor(nrp, day);
      return c.json({
        masuk: timeOf(record?.masuk),
        keluar: timeOf(record?.keluar),
        has_wh: site.hasWorkingHours(nrp, day) ? '1' : '0',
      });
    })
    .post('/revisiAbsen', async (c) => {
      // `reason` arrives as an id and is stored as its text: 5 - 3 = 2 gives `Tugas luar`. An id
      // outside the list gives an empty text.
      const { reason, ...revision } = (await c.req.json()) as Revision;
      // Refused when the day has no record or is a day off, hence the 400.
      return site.requestRevision({ ...revision, reason: reasons[Number(reason) - 3] ?? '' })
        ? c.json({ message: 'Revisi menunggu persetujuan atasan' })
        : c.json({ message: 'Tidak ada jam kerja pada tanggal tersebut' }, 400);
    });

/** The service beside each site's own server that writes the overtime reports. */
export const overtimeReports = (site: Site) =>
  new Hono().get(`/https/:host{${settings.siteHostLabels.masterData}\\..+}/download-overtime/personal`, (c) => {
    const person = site.people.find(({ nrp }) => nrp === c.req.query('nrp'));
    return sendPdf(c, ['LEMBUR PERORANGAN', `${person?.nrp} ${person?.nama}`, `Sampai ${site.date()}: 14,5 jam`]);
  });
