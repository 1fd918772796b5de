/*
 * Describes visits to safety reports, their forms and their histories as plain data, which
 * index.ts joins with the other lists and visit.ts plays against disturbed servers. A `steps`
 * string is cut at ' > ': a piece with ': ' enters a value, and a piece without it presses a
 * button. Whatever follows the last entry belongs to the sending part, so the order of the pieces
 * decides which requests are treated as a submission.
 */
import type { Visit } from '../visit.ts';

/**
 * The value ends in `.png`, so `take` in user.ts presses the box and gives the path to the file
 * chooser instead of typing it. The path is relative, so it depends on the working directory.
 */
const photo = 'Unggah Bukti: src/assets/image/logo.png';

/**
 * In `UnsafeCond` five entries come before `Kirim Data KTA`, so that press alone is sending.
 * `SafetyPerformance` has no entry, so its four presses all count as sending; with `needs: 0` one
 * request is still disturbed, but the checks for false success and for sending again are skipped.
 */
export const hsePages: Visit[] = [
  { route: 'UnsafeCondHistory', excused: { 'is blank': 'a report shows only what there is of it' } },
  { route: 'UnsafeActHistory', excused: { 'is blank': 'a report shows only what there is of it' } },
  { route: 'WakeUpCallHistory' },
  { route: 'Inspection' },
  { route: 'MeetingHistory' },
  { route: 'ObservasiHistory' },
  { route: 'CriticalTaskHistory' },
  { route: 'CoachingHistory' },
  {
    route: 'UnsafeCond',
    steps:
      `${photo} > Lokasi: Workshop > Ketidaksesuaian: Jalan > ` +
      'Penanggugjawab: Slamet Riyadi__Group Leader Hauling > Status: Open > Kirim Data KTA',
  },
  {
    route: 'UnsafeAct',
    steps:
      `${photo} > Lokasi: Workshop > Ketidaksesuaian: APD > Select PIC: Slamet Riyadi-Group Leader Hauling > ` +
      'Status: Open > Kirim Data TTA',
  },
  {
    route: 'WakeUpCall',
    steps:
      'Lokasi: Workshop > Operator: Slamet Riyadi > CODE NUMBER UNIT: EX2033 > KONDISI: Fit > ' +
      `HASIL: Lanjut bekerja > ${photo} > Kirim Data Wake Up Call`,
  },
  { route: 'CriticalTask', steps: `LOKASI: Workshop > ${photo} > Catatan Temuan: Aman > Kirim Data Critical Task` },
  {
    route: 'SafetyMeeting',
    steps:
      `Topik: APD > JUMLAH PESERTA: 9 > DEPARTEMEN: PLANT > KATEGORI: P5M > LOKASI: Workshop > ${photo} > ` +
      'Kirim Data Safety Meeting',
  },
  {
    route: 'Coaching',
    steps:
      `Penjelasan materi coaching/counseling: Tidur > Lokasi: Workshop > Coachee: Slamet Riyadi > ${photo} > ` +
      'Kirim Hasil Coaching',
  },
  {
    route: 'ObservasiK3',
    steps: `FORM: Observasi Pengisian Bahan Bakar > Karyawan: Slamet Riyadi > Unit: EX2033 > ${photo}`,
    needs: 0,
  },
  {
    route: 'InspeksiK3',
    steps:
      `FORM: Inspeksi Jalan Hauling > AREA: Workshop > Memenuhi Standar: Ya > Kode: High > ${photo} > ` +
      'Catatan: Baik > Kirim Hasil Inspeksi',
  },
  {
    route: 'IncidentHappened',
    steps:
      'Jenis Kejadian: Nyaris celaka > Deskripsi Kejadian: Ban pecah > Pelaku / Korban: Agus Wijaya > ' +
      'Detail Lokasi: Tikungan KM 14 > KIRIM',
  },
  {
    route: 'Induksi',
    steps:
      'SHE (Safety Performance,APD,GoldenRule) > Tanggal Induksi: 2026-03-02 > Tekanan Darah atas: 120 > ' +
      'Tekanan Darah bawah: 80 > Nadi: 72 > Suhu Tubuh: 36.5 > Saturasi Oksigen: 98 > Screening: Ya > Kirim Induksi > Ok',
  },
  { route: 'InduksiHistory' },
  { route: 'InspeksiK3History' },
  { route: 'SayaPeduli' },
  { route: 'SummaryKtaTta', nrp: '20871', excused: { 'is blank': 'it stays empty without a word' } },
  { route: 'ShePerform', nrp: '20871' },
  {
    route: 'SafetyPerformance',
    steps: 'Pilih Range Date > Senin, 2 Mar 2026 > Senin, 2 Mar 2026, dipilih > Tutup',
    needs: 0,
  },
  { route: 'MDPHistory' },
  { route: 'MDPDetail', params: { auditId: 'mlc-124', auditType: 'MLC' } },
  {
    route: 'DokumenK3PLM',
    steps: 'Preview Document, Bekerja di Ruang Terbatas (Tangki, Bin, Saluran)',
    needs: 0,
    excused: { 'is blank': 'it says neither that it loads nor that there is nothing' },
  },
];
