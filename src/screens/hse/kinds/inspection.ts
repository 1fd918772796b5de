/*
 * Describes the inspection report, whose questions depend on the chosen form: the checklist names
 * `form` as the field it belongs to. Its answers end up as one text in `response`, beside the
 * codes of the form and the place.
 */
import { toAnswerText } from '@/utils/checklist';
import { checklist, choice, defineReport, quoted, text } from '../report/report';

export const inspection = defineReport({
  title: 'Inpeksi K3L',
  form: 'inspeksiForm',
  path: 'inspeksi',
  fields: {
    form: choice('FORM INSPEKSI ', 'id', 'judul'),
    lokasi: choice('AREA INSPEKSI ', 'id', 'nama'),
    soal: checklist({
      of: 'form',
      path: 'inspeksiSoal',
      captions: { item: 'Hal Yang diperiksa', standard: 'Standar' },
      inCapitals: 'item',
      verdict: 'kondisi',
      verdictLabel: 'Memenuhi Standar :',
      answers: ['Ya', 'Tidak', ' NA'],
      hasHazard: true,
    }),
    catatan: text('Catatan', { isCaptioned: true, after: ['photo', 'soal'] }),
  },
  // The checklist is left to `canSend`, which holds the report back while an item lacks its
  // verdict or hazard code.
  isReady: ({ lokasi, catatan }) => lokasi && catatan,
  // Verdicts arrive trimmed, so the option ' NA' is sent as NA. `quoted` puts a text code in
  // double quotes and leaves a number bare: '951' becomes "951", 11 stays 11.
  toParts: ({ form, lokasi, soal, catatan, photo }, { nrp, dept, tanggal }) => ({
    nrp,
    dept,
    lokasi: quoted(lokasi.code),
    tanggal,
    id_inspeksi: quoted(form.code),
    response: toAnswerText(soal),
    catatan,
    receipt: photo,
  }),
  sendLabel: 'Kirim Hasil Inspeksi',
  success: 'Data Inspeksi berhasil disimpan !',
  history: {
    title: 'Laporan Inspeksi K3L',
    subtitle: 'Riwayat laporan inspeksi keselamatan kesehatan kerja dan lingkungan',
    path: 'inspeksiHistory',
    opens: 'InspeksiK3',
    fields: {
      dept: 'dept',
      lokasi: 'lokasi',
      lokasi_dtl: 'detail',
      tgl: 'inspeksi_date',
      tta: 'kategori',
      pic: 'pic_emp',
      status: 'kategori',
      deskripsi: 'catatan',
    },
  },
});
