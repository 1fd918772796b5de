/*
 * Describes the safety meeting report for the shared form and history. Unlike the choices, the
 * number of participants stays the text that was typed, both while it is checked and when it is
 * sent.
 */
import { choice, count, defineReport, quoted, text } from '../report/report';

export const safetyMeeting = defineReport({
  title: 'Meeting K3L',
  form: 'meetingForm',
  path: 'meeting',
  fields: {
    company: choice('DEPARTEMEN/PERUSAHAAN ', 'id', 'perusahaan'),
    kategori: choice('KATEGORI MEETING ', 'id', 'value'),
    lokasi: choice('LOKASI MEETING ', 'id', 'nama'),
    detail: text('Detail Lokasi', { isMultiline: true }),
    topik: text('Topik', { isMultiline: true }),
    peserta: count('JUMLAH PESERTA', 'Jumlah'),
  },
  // '00' and ' ' both become 0 and hold the report back. The default matters: an untouched count
  // would otherwise become NaN, which isn't 0, and the meeting could be sent without a number.
  isReady: ({ company, kategori, lokasi, topik, peserta = '' }) =>
    company && kategori && lokasi && topik && Number(peserta) !== 0,
  // The category goes out twice, by code and by name: '7' as `id_kategori` and 'P5M' as
  // `kategori`.
  toParts: ({ company, kategori, lokasi, detail, topik, peserta, photo }, { nrp, tanggal }) => ({
    comp: quoted(company.code),
    lokasi: quoted(lokasi.code),
    detail,
    id_kategori: kategori.code,
    topik,
    peserta,
    nrp,
    tanggal,
    kategori: kategori.name,
    receipt: photo,
  }),
  sendLabel: 'Kirim Data Safety Meeting',
  success: 'Data meeting berhasil disimpan !',
  history: {
    title: 'Laporan Meeting K3L',
    subtitle: 'Riwayat laporan meeting keselamatan kesehatan kerja dan lingkungan',
    path: 'meetingHistory',
    opens: 'SafetyMeeting',
    fields: {
      dept: 'site',
      lokasi: 'detail_lokasi',
      lokasi_dtl: 'detail',
      tgl: 'created_date',
      tta: 'tte',
      pic: 'perusahaan',
      status: 'kategori',
      deskripsi: 'topik',
    },
    showStatus: true,
  },
});
