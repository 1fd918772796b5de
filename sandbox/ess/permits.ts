/*
 * Answers two versions of the permit form, the filing of a permit, an employee's permit history
 * and the detail of one permit. All of it reads the site's permit requests at the time of the
 * call, and filing adds to them. Whether somebody may apply is decided in one helper, which the
 * newer form reports and the filing enforces. The status is derived from the answer and today's
 * date at each read.
 */
import { Hono } from 'hono';
import type { PermitRequest } from '../approval/requestBook.ts';
import type { Site } from '../site.ts';

const [YES, NO] = [1, 2];

/** For what employees may leave, and for how many days. */
const kinds = [
  { id: 11, jenis: 'Keluarga sakit', izin_hari: 3 },
  { id: 12, jenis: 'Pernikahan karyawan', izin_hari: 3 },
  { id: 13, jenis: 'Istri melahirkan atau keguguran', izin_hari: '2' }, // as it was once typed in
  { id: 14, jenis: 'Keluarga inti meninggal dunia', izin_hari: 2 },
  { id: 15, jenis: 'Khitanan anak', izin_hari: 2 },
  { id: 16, jenis: 'Urusan dinas di kantor pemerintah', izin_hari: 1 },
];

/** The head office confirms a permit before its first day. */
function statusOf(site: Site, { answer, tgl_berangkat }: PermitRequest) {
  // Compares year-month-day texts, and the first day itself already counts as Confirmed.
  if (answer === YES) return tgl_berangkat <= site.date() ? 'Confirmed' : 'Approved';
  return answer === NO ? 'Rejected' : 'Waiting';
}

/** What employees ask for to leave the site. */
export const permitApi = (site: Site) => {
  const permitsOf = (nrp: string) => site.permitRequests.filter((request) => request.nrp === nrp);
  // A single open permit is enough to block, while somebody without permits may apply.
  const isApplicable = (nrp: string) => !permitsOf(nrp).some(site.isOpen);
  // Both form routes share this object. Only the v2 route adds is_applicable, which depends on the
  // employee and so cannot be kept here.
  const form = { izin: kinds, personal: { appr_group: 4 } };
  return new Hono()
    .get('/v2/formIzin/:nrp', (c) => c.json({ data: { ...form, is_applicable: isApplicable(c.req.param('nrp')) } }))
    .get('/formIzin/:nrp', (c) => c.json({ data: form }))
    .post('/izin', async (c) => {
      // This is a form body, unlike the JSON of a leave request, so numbers and ids arrive as text
      // too.
      const sent = (await c.req.parseBody()) as Record<string, string>;
      const { nrp = '', berangkat = '', kembali = '', catatan = '' } = sent;
      if (!isApplicable(nrp)) return c.json({ message: 'Pengajuan izin sebelumnya masih diproses' }, 409);
      // The kind is sent as an id but stored by its name: '14' is kept as 'Keluarga inti meninggal
      // dunia'. An id that is not among the kinds is stored as an empty text.
      site.addPermitRequest({
        nrp,
        tgl_berangkat: berangkat,
        tgl_kembali: kembali,
        jml_hari: Number.parseInt(sent.jml_hari ?? '', 10),
        jenis_izin: kinds.find(({ id }) => String(id) === sent.jenis_izin)?.jenis ?? '',
        note: catatan,
        created_date: site.date(),
      });
      return c.json({ message: 'Pengajuan izin menunggu persetujuan atasan' });
    })
    .get('/izin/:nrp', (c) =>
      c.json(
        permitsOf(c.req.param('nrp'))
          .map((request) => {
            const { id, tgl_berangkat, tgl_kembali } = request;
            return { id, tgl_berangkat, tgl_kembali, status: statusOf(site, request) };
          })
          .reverse(),
      ),
    )
    .get('/izinDetail', (c) => {
      const request = site.permitRequests.find(({ id }) => String(id) === c.req.query('id'));
      // An unknown id gets an empty list with status 200, so a caller has to look at the list and
      // not at the status.
      if (!request) return c.json({ detail: [] });
      const { id, nrp, tgl_berangkat, tgl_kembali, jenis_izin, jml_hari, created_date } = request;
      // The empty object keeps the destructuring from throwing when the employee is not among the
      // people; jabatan is then absent from the JSON.
      const { posisi } = site.people.find((person) => person.nrp === nrp) ?? {};
      const status = statusOf(site, request);
      return c.json({
        detail: [{ id, jabatan: posisi, tgl_berangkat, tgl_kembali, izin: jenis_izin, jml_hari, created_date, status }],
      });
    });
};
