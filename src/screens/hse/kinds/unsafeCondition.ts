/*
 * Describes the report of an unsafe condition for the shared form and history. The person in
 * charge is picked by name and position but sent by number.
 */
import { textOf } from '@/utils/reply';
import { choice, defineReport, radios, text } from '../report/report';

/**
 * `alsoNeeds` makes a reply without a `status` list fail, though the radio options are fixed here.
 * `textOf` turns a missing position into no text, so such a person reads as 'M__'.
 */
export const unsafeCondition = defineReport({
  title: 'Laporan KTA',
  form: 'ktaForm',
  path: 'kta',
  beginsWithPhoto: true,
  fields: {
    lokasi: choice('Lokasi ', 'id', 'nama'),
    detail: text('Detail Lokasi', { isMultiline: true }),
    kta: choice('Ketidaksesuaian ', 'id', 'value'),
    desk: text('Deskripsi KTA'),
    nama: choice('Penanggugjawab ', 'nrp', ({ nama, posisi }) => `${textOf(nama)}__${textOf(posisi)}`),
    status: radios('Status :', ['Open', 'Closed', 'Progress', 'Continue']),
  },
  alsoNeeds: 'status',
  // The place's detail and the description are optional; each choice and the status must be set.
  isReady: ({ lokasi, kta, nama, status }) => lokasi && kta && nama && status,
  // The codes go out as they came, without `quoted`: the person '20455' is sent as 20455, with no
  // quotes.
  toParts: ({ lokasi, detail, kta, desk, nama, photo }, { nrp, dept, tanggal }) => ({
    nrp,
    dept,
    lokasi: lokasi.code,
    detail,
    tanggal,
    kategori: kta.code,
    pic: nama.code,
    desk,
    receipt: photo,
  }),
  sendLabel: 'Kirim Data KTA',
  success: 'Data KTA berhasil disimpan !',
  history: {
    title: 'Laporan KTA Saya',
    subtitle: 'Riwayat laporan kondisi tidak aman',
    path: 'ktaHistory',
    opens: 'UnsafeCond',
    fields: {
      dept: 'dept',
      lokasi: 'lokasi',
      lokasi_dtl: 'detail',
      tgl: 'tanggal',
      tta: 'tte',
      pic: 'pic_emp',
      status: 'status',
      deskripsi: 'deskripsi',
    },
    showStatus: true,
  },
});
