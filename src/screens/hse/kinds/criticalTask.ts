/*
 * Describes the critical task report for the shared form and history. The finding is asked for
 * last: its `after` list holds it back until both the photo and the place are there.
 */
import { getWaktu } from '@/utils/date';
import { choice, defineReport, quoted, text } from '../report/report';

export const criticalTask = defineReport({
  title: 'Pekerjaan Kritis',
  form: 'pkritisForm',
  path: 'pkritis',
  photoSize: 'any',
  fields: {
    pekerjaan: text('Nama Pekerjaan', { isMultiline: true }),
    lokasi: choice('LOKASI', 'id', 'nama'),
    detail: text('Detail Lokasi', { isMultiline: true }),
    temuan: text('Catatan Temuan', { after: ['photo', 'lokasi'] }),
  },
  // The job's name and the place's detail may stay empty. A finding of one space counts as filled,
  // since only an empty text is falsy.
  isReady: ({ lokasi, temuan }) => lokasi && temuan,
  // Reads `lokasi.code` unguarded, so it relies on `isReady` having passed. The hour loses one
  // leading zero at most: 07:05 becomes 7:05, and 00:05 becomes 0:05.
  toParts: ({ pekerjaan, lokasi, detail, temuan, photo }, { nrp, now, tanggal }) => ({
    tanggal,
    jam: getWaktu(now).replace(/^0/, ''), // 7:05
    pekerjaan,
    lokasi: quoted(lokasi.code),
    nrp,
    receipt: photo,
    detail,
    catatan: temuan,
  }),
  sendLabel: 'Kirim Data Critical Task',
  success: 'Data pekerjaan kritis berhasil disimpan !',
  history: {
    title: 'Catatan Pekerjaan Kritis',
    subtitle: 'Riwayat catatan pekerjaan kritis',
    path: 'pkritisHistory',
    opens: 'CriticalTask',
    fields: {
      dept: 'dept',
      lokasi: 'lokasi',
      lokasi_dtl: 'lokasi_detail',
      tgl: 'tanggal',
      tta: 'kategori',
      pic: 'pic_emp',
      status: 'kategori',
      deskripsi: 'pekerjaan',
    },
  },
});
