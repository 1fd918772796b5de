/*
 * Takes health statements and lets a person check in only after one that reports enough sleep. Two
 * versions of the form exist, and both store hours of sleep in the same map, which `checkIn` reads
 * later. So a statement has to be sent before `/ckIn`, and a newer one replaces the older.
 */
import { Hono } from 'hono';
import { SIGNED_OUT } from '../auth.ts';
import type { Site } from '../site.ts';

/**
 * Values count from 1, and `/ftw` relies on this when it reads the first choice.
 */
const options = (texts: string[]) => texts.map((text, position) => ({ value: position + 1, text }));

const places = ['Pit Utara', 'Pit Selatan', 'ROM Stockpile', 'Workshop', 'Office', 'Pelabuhan'];
const medicines = ['Obat flu', 'Obat batuk', 'Antihistamin', 'Antibiotik', 'Pereda nyeri', 'Lainnya'];

/**
 * Shared by both forms; the newer one adds its questions, medicines and earlier sleep to it.
 */
const choices = {
  lokasi: places.map((lokasi, position) => ({ id: position + 11, lokasi })),
  opsi_jam: options(['Kurang dari 5 jam', '5 jam', '6 jam', 'Lebih dari 6 jam']),
  kesehatan: options(['Sehat', 'Kurang sehat']),
  obat: options(['Ya', 'Tidak']),
};

/** The health statements of a site, and the check-in that wants one. */
export function fitToWorkApi(site: Site) {
  /** The hours that everybody who has made a statement has slept. */
  const statements = new Map<string, number>();

  // `site.checkIn` is reached only after both refusals, so a refused person isn't recorded as
  // present.
  function checkIn(nrp: string) {
    const hours = statements.get(nrp);
    // Compared with undefined because 0 hours is a statement too, and must get the unfit message
    // instead.
    if (hours === undefined) return { status: 0, message: 'Isi pernyataan Fit to Work terlebih dahulu' };
    // 4.5 hours is refused, exactly 5 is enough.
    if (hours < 5) return { status: 0, message: 'Anda dinyatakan UNFIT. Segera melapor kepada atasan Anda.' };
    site.checkIn(nrp);
    return { status: 1, message: 'Absen masuk berhasil. Selamat bekerja!' };
  }

  return new Hono()
    .get('/ftwFormV4/:nrp', (c) =>
      c.json({
        ...choices,
        dialog: [
          { question: 'Apakah Anda merasa segar dan siap bekerja?' },
          { question: 'Apakah Anda bebas dari masalah yang mengganggu konsentrasi?' },
          { question: 'Apakah Anda bebas dari pengaruh alkohol dan obat yang menyebabkan kantuk?' },
        ],
        jenis_obat: medicines.map((text) => ({ text })),
        h_min_dua: { durasi_tidur: '7.5', tanggal: site.date(-2) },
        h_min_satu: { durasi_tidur: '6', tanggal: site.date(-1) },
        pesan3: 'Saya bersedia menerima sanksi apabila pernyataan ini terbukti tidak benar.',
      }),
    )
    .post('/ftwV4', async (c) => {
      // Here the field holds the hours themselves, unlike in `/ftw`, where it holds the number of
      // a choice.
      const { nrp, jam_istirahat } = await c.req.parseBody();
      statements.set(String(nrp), Number(jam_istirahat));
      return c.json({ message: 'Pernyataan tersimpan' });
    })
    .get('/ftwForm/:nrp', (c) => c.json(choices))
    .get('/jenisObat/1', (c) => c.json({ list_obat: medicines }))
    .post('/ftw', async (c) => {
      const { nrp, jam_istirahat } = await c.req.parseBody();
      // The choice becomes a number on either side of the limit of 5: choice 1 is stored as 4 and
      // refused, choices 2 to 4 as 6 and accepted.
      statements.set(String(nrp), Number(jam_istirahat) === 1 ? 4 : 6); // the first choice is too little sleep
      return c.json({ message: 'Pernyataan Fit to Work tersimpan' });
    })
    .post('/ckIn', async (c) => {
      const person = site.personOf(((await c.req.json()) as { token: string }).token);
      // A refused check-in is still a 200 with `status` 0; only an unknown token gives 401.
      return person ? c.json({ checkInProcess: checkIn(person.nrp) }) : c.json(SIGNED_OUT, 401);
    });
}
