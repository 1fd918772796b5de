/*
 * Describes the coaching report as data: what the form asks, when it is complete, which parts are
 * sent and how its history is read. The keys of `fields` are the names under which `isReady` and
 * `toParts` receive the entries.
 */
import { choice, defineReport, quoted, text, ticks } from '../report/report';

export const coaching = defineReport({
  title: 'Coaching Counceling',
  form: 'coachingForm',
  path: 'coaching',
  photoSize: 'low',
  fields: {
    lokasi: choice('Lokasi ', 'id', 'nama'),
    nama: choice('Coachee ', 'nrp', 'nama'),
    materi: ticks('Materi Coaching/Councelling', {
      pribadi: 'Pribadi ',
      keluarga: 'Keluarga ',
      pekerjaan: 'Pekerjaan ',
    }),
    keterangan: text('Penjelasan Materi Couching & Counseling', {
      placeholder: 'Penjelasan materi coaching/counseling   ',
      isMultiline: true,
    }),
  },
  // The ticks may all stay off. The photo isn't named here, as `canSend` asks for it itself.
  isReady: ({ lokasi, nama, keterangan }) => lokasi && nama && keterangan,
  // `materi` is undefined until something is ticked, hence the `?.`. A subject never touched goes
  // out as undefined, one ticked and unticked again as false.
  toParts: ({ lokasi, nama, materi, keterangan, photo }, { nrp, dept, tanggal }) => ({
    coaching: quoted(nama.code),
    dept,
    lokasi: quoted(lokasi.code),
    tanggal,
    start: '00:00', // nobody is asked for it, and the site wants it
    end: '00:00',
    pribadi: materi?.pribadi,
    keluarga: materi?.keluarga,
    pekerjaan: materi?.pekerjaan,
    keterangan,
    pembuat: nrp,
    receipt: photo,
  }),
  sendLabel: 'Kirim Hasil Coaching',
  success: 'Data coaching berhasil disimpan !',
  history: {
    title: 'Laporan Coaching',
    subtitle: 'Riwayat laporan coaching',
    path: 'coachingHistory',
    opens: 'Coaching',
    fields: {
      dept: 'dept',
      lokasi: 'lokasi',
      lokasi_dtl: '',
      tgl: 'created_date',
      tta: '',
      pic: 'nrp',
      status: 'status',
      deskripsi: 'keterang',
    },
  },
});
