/*
 * Answers the leave form, the filing of leave, an employee's leave history and the detail of one
 * request, and serves the plane tickets of approved leave. The handlers work from the site's leave
 * requests and people, and the post route is the one place here that adds a request. Status and
 * flights are worked out at each read rather than stored. The detail route lists the flights with
 * their ticket addresses, and the ticket route builds the same list again to find the flight whose
 * address was called, so both depend on flightsOf giving the same order each time.
 */
import { Hono } from 'hono';
import type { LeaveRequest } from '../approval/requestBook.ts';
import { dateText } from '../attendance/book.ts';
import { sendPdf } from '../sendPdf.ts';
import type { Site } from '../site.ts';

/**
 * The two decided values of a request's answer. Any other value, or none yet, reads as Waiting in
 * statusOf.
 */
const [YES, NO] = [1, 2];
/**
 * Shared by the addresses that flightsOf writes and the route that flightTickets listens on. If
 * the two differed, no ticket would be found.
 */
const tickets = 'tickets.practice';

/** Where everybody comes from, and flies to. */
const homes: Record<string, [city: string, address: string]> = {
  '12345': ['Malang', 'Jl. Kawi Atas 27 RT 04 RW 02, Gading Kasri, Klojen, Malang'],
  '18230': ['Balikpapan', 'Jl. Soekarno Hatta KM 5 No. 18, Balikpapan Utara'],
  '52066': ['Yogyakarta', 'Jl. Kaliurang KM 9, Ngaglik, Sleman'],
};
/**
 * Somebody who is not listed gets the Jakarta entry, so the form and the flights have a city for
 * any nrp.
 */
const homeOf = (nrp: string) => homes[nrp] ?? ['Jakarta', 'Jl. Tebet Barat Dalam III No. 9, Jakarta Selatan'];

/** The head office confirms a leave before its first day. */
function statusOf(site: Site, { answer, tanggal_berangkat }: LeaveRequest) {
  // Both dates are compared as text, which is sound while they are written year-month-day with
  // leading zeros. The first day itself counts: a departure on 2025-03-10 reads Approved on
  // 2025-03-09 and Confirmed from 2025-03-10 on.
  if (answer === YES) return tanggal_berangkat <= site.date() ? 'Confirmed' : 'Approved';
  return answer === NO ? 'Rejected' : 'Waiting';
}

/** Home and back, for whoever travels, once the leave is approved. */
function flightsOf(site: Site, request: LeaveRequest) {
  const person = site.people.find(({ nrp }) => nrp === request.nrp);
  // An unanswered or rejected leave has no flights, and through this the ticket route finds
  // nothing for it either.
  if (!person || request.answer !== YES) return [];
  // The household comes along only if the request says so. The array check lets a person without a
  // family list travel alone.
  const family = request.bawa_keluarga && Array.isArray(person.keluarga) ? person.keluarga : [];
  const travellers = [
    { nama: person.nama, born: person.tglLahir, hub: 'Karyawan' },
    ...family.map(({ nama_keluarga, tgl_lahir, ket_hub }) => ({ nama: nama_keluarga, born: tgl_lahir, hub: ket_hub })),
  ];
  const [city] = homeOf(request.nrp);
  const way = [
    {
      tanggal: request.tanggal_berangkat,
      dari: 'Balikpapan',
      menuju: city,
      jam_berangkat: '09:40',
      jam_datang: '10:10',
    },
    { tanggal: request.tanggal_kembali, dari: city, menuju: 'Balikpapan', jam_berangkat: '13:20', jam_datang: '15:55' },
  ];
  // Gives one row for each traveller on each leg, the outward leg first: an employee with two
  // relatives has 3 travellers on 2 legs, so 6 rows. The positions leg and seat go into
  // url_etiket, so reordering the legs or the travellers changes which ticket an address leads to.
  // The age is the difference of calendar years, whatever the birthday.
  return way.flatMap((flight, leg) =>
    travellers.map(({ nama, born, hub }, seat) => ({
      nama,
      usia: site.now().getFullYear() - Number(String(born).slice(0, 4)),
      hub,
      ...flight,
      maskapai: 'Nusa Air',
      status: 'Issued',
      url_etiket: `http://${tickets}/${request.id}/${leg}/${seat}.pdf`, // as the travel office writes it
    })),
  );
}

/** What employees apply for, up to the tickets home. */
export const leaveApi = (site: Site) => {
  const leaveOf = (nrp: string) => site.leaveRequests.filter((request) => request.nrp === nrp);
  return new Hono()
    .get('/cutiForm/:nrp', (c) => {
      const person = site.people.find(({ nrp }) => nrp === c.req.param('nrp'));
      if (!person) return c.json({ message: 'Karyawan tidak ditemukan' }, 404);
      const { nrp, nama, posisi, maritalStatus, email, noHp } = person;
      // Only approved leave uses up days and moves the last return; waiting and rejected requests
      // leave the balance as it was.
      const granted = leaveOf(nrp).filter(({ answer }) => answer === YES);
      // A request without annual days counts as 0. Two granted leaves with 5 and 3 annual days
      // give 8, and the form then shows a balance of 12 - 8 = 4.
      const used = granted.reduce((days, { cuti_tahunan = 0 }) => days + cuti_tahunan, 0);
      // Year-month-day texts sort in order of time, so the last one is the latest return. With
      // nothing granted the day 60 days ago is used. The time T00:00 is added to it below because
      // a bare date would be parsed as UTC, which can be another day locally.
      const lastDay =
        granted
          .map(({ tanggal_kembali }) => tanggal_kembali)
          .sort()
          .at(-1) ?? site.date(-60);
      const [poh, alamat] = homeOf(nrp);
      // The form reports with is_applicable the same test that the post route makes before it
      // stores a request; change both together.
      return c.json({
        is_applicable: !leaveOf(nrp).some(site.isOpen),
        data: {
          personal: {
            nama,
            jabatan: posisi,
            maritalStatus,
            hiringDate: '2016-11-07',
            poh,
            alamat,
            email,
            no_hp: noHp,
            appr_group: 4,
          },
          periode_cuti: { max_cuti: 14 },
          tanggal_induksi: { tgl_induksi: dateText(new Date(`${lastDay}T00:00`), 1) },
          cuti_selanjutnya: { next_cuti: dateText(new Date(`${lastDay}T00:00`), 70) },
          lastCuti: { kembali: lastDay },
          saldo: { c_tahunan: 12 - used, c_besar: person.masa_dinas?.startsWith('17') ? 22 : 0 },
        },
      });
    })
    .post('/cuti', async (c) => {
      const sent = (await c.req.json()) as Record<string, string>;
      const { nrp = '', berangkat = '', kembali = '', catatan = '' } = sent;
      // One open request blocks the next, and this is checked before anything is added.
      if (leaveOf(nrp).some(site.isOpen)) return c.json({ message: 'Pengajuan cuti sebelumnya masih diproses' }, 409);
      // The days arrive as text, and an empty text becomes 0. With '6', '3' and '' the duration
      // below is 6 + 3 + 0 = 9.
      const [cuti_lapangan, cuti_tahunan, cuti_besar] = [sent.c_lapangan, sent.c_tahunan, sent.c_besar].map(Number);
      site.addLeaveRequest({
        nrp,
        tanggal_berangkat: berangkat,
        tanggal_kembali: kembali,
        durasi: (cuti_lapangan ?? 0) + (cuti_tahunan ?? 0) + (cuti_besar ?? 0),
        catatan,
        created_date: site.date(),
        cuti_lapangan,
        cuti_tahunan,
        cuti_besar,
        bawa_keluarga: sent.bawa_keluarga === '1',
      });
      return c.json({ message: 'Pengajuan cuti tersimpan' });
    })
    .get('/cuti/:nrp', (c) =>
      c.json(
        leaveOf(c.req.param('nrp'))
          .map((request) => {
            const { id, tanggal_berangkat, tanggal_kembali } = request;
            return { id, tanggal_berangkat, tanggal_kembali, status: statusOf(site, request) };
          })
          .reverse(),
      ),
    )
    .get('/cutiDetail', (c) => {
      // The query holds text, so the id is turned into text for the comparison. Without an id in
      // the query nothing matches and the answer is 404.
      const request = site.leaveRequests.find(({ id }) => String(id) === c.req.query('id'));
      if (!request) return c.json({ message: 'Pengajuan cuti tidak ada' }, 404);
      // Takes answer and pesan out of what is spread into the detail, so the raw answer does not
      // go out and the message appears only as the reason of a rejected leave. Kinds of leave
      // without days are shown as 0.
      const { answer: _, pesan, cuti_lapangan = 0, cuti_tahunan = 0, cuti_besar = 0, ...leave } = request;
      const status = statusOf(site, request);
      return c.json({
        detail: {
          ...leave,
          cuti_lapangan,
          cuti_tahunan,
          cuti_besar,
          cuti_seminar: 0,
          cuti_istirahat: 0,
          status,
          alasan_cancel_hc: status === 'Rejected' ? pesan : null,
        },
        flight: flightsOf(site, request),
      });
    });
};

/** The travel office, from which the tickets are downloaded. */
export const flightTickets = (site: Site) =>
  new Hono().get(`/https/${tickets}/:id/:leg/:file`, (c) => {
    const request = site.leaveRequests.find(({ id }) => String(id) === c.req.param('id'));
    // Rebuilds the address just as flightsOf writes it and compares the whole text, so leg, seat
    // and file ending are checked at once without parsing. For request 3, the path 3/1/0.pdf is
    // the employee's own flight home.
    const url = `http://${tickets}/${c.req.param('id')}/${c.req.param('leg')}/${c.req.param('file')}`;
    const flight = request && flightsOf(site, request).find(({ url_etiket }) => url_etiket === url);
    if (!flight) return c.notFound();
    const { nama, dari, menuju, tanggal, jam_berangkat, maskapai } = flight;
    return sendPdf(c, ['E-TIKET', nama, `${dari} - ${menuju}`, `${tanggal}, ${jam_berangkat}`, maskapai]);
  });
