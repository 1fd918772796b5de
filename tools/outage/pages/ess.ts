/*
 * The visits to the pages for health, leave, claims, events and travel. Most are plain openings or
 * a single form; `excused` names the faults that a page is known to show, with the reason for
 * each.
 */
import type { Visit } from '../visit.ts';

/**
 * Stands in the middle of the steps for `FitToWork`, whose template adds the " > " on both sides.
 */
const healthy =
  'merasa segar: Ya > masalah: Ya > alkohol: Ya > 24 jam terakhir: lebih 6 jam > Kondisi kesehatan: Sehat';

/**
 * Dates are written out and belong to the fixed clock of the visits, 2026-03-02: `LeaveSite`
 * departs the day after, and the leave in `LeaveEntry` starts a week later. Move them along if
 * that clock moves. Where "Ok" follows the sending button, as in "Kirim Data > Ok", both come
 * after the last entry and so both belong to the sending.
 */
export const essPages: Visit[] = [
  {
    route: 'FitToWork',
    steps: `Lokasi kerja: Pit Selatan > ${healthy} > obat-obatan: Tidak > SETUJU & KIRIM`,
    needs: 2,
  },
  { route: 'DarStatus', nrp: '52066', excused: { 'is blank': 'an alert has told of it' } },
  { route: 'LeaveSiteHistory' },
  {
    route: 'LeaveSite',
    steps:
      'Jumlah hari izin: 2 > Catatan: Ibu dirawat > Jenis Keperluan Izin: Keluarga sakit > Berangkat: 2026-03-03 > ' +
      'Kirim Data > Ok',
  },
  {
    route: 'MedicalEntry',
    steps:
      'Jenis Claim: Rawat Jalan > Hub Keluarga: Istri > Foto Nota/Kwitansi: src/assets/image/logo.png > ' +
      'Nilai Claim: 150000 > Tambah',
  },
  { route: 'MedicalStaging', nrp: '18230', steps: 'SEND' },
  { route: 'Medical' },
  {
    route: 'LeaveEntry',
    steps: 'Tanggal Awal Cuti: 2026-03-09 > Lapangan: 14 > Catatan: Pulang ke Malang > KIRIM',
    excused: { "can't be left while it waits": 'its dialog stays until the server has answered' },
  },
  { route: 'Reimbursement' },
  {
    route: 'ReimbursementCreate',
    steps: 'Judul Reimbursement: Hotel > Nama Item: Hotel > Jumlah (Rp): 1350000 > + Tambah PIC: Finance VUK > Submit',
  },
  { route: 'LeaveHistory' },
  { route: 'LeaveHistoryDetail', params: { leaveId: '2603' }, steps: 'Unduh E-Tiket' },
  { route: 'Kpi', nrp: '20871', excused: { 'is blank': 'it stays empty without a word' } },
  { route: 'ActivityAgenda', steps: 'Daftar > OK' },
  {
    route: 'JoinEventScanner',
    steps: 'Input Kode Manual > Kode event: EVT-SAFETY2026 > Check-in > OK',
  },
  { route: 'Koperasi', excused: { 'is blank': 'it stays empty without a word' } },
  { route: 'BusinessTrip' },
  {
    route: 'BusinessTripCreate',
    steps:
      'Agenda: Sertifikasi > Tempat: Balikpapan > Uang Dinas: 2500000 > Bukti Undangan > ' +
      'Galeri: src/assets/image/logo.png > Submit',
    excused: { 'is blank': 'the history to which it leads consists of buttons' },
  },
  { route: 'BusinessTripDetail', params: { id: '1' }, excused: { 'is blank': 'it stays empty without a word' } },
  { route: 'COPHome' },
  { route: 'COPApply' },
  { route: 'COPSimulation' },
  { route: 'COPMyCar' },
];
