/*
 * A table of visits, one for each page: who is signed in, which parameters the page opens with,
 * and which steps fill in and send its form. An entry without `steps` just opens its page. The
 * types tie a route's name to its own parameters, so a wrong pairing shows when compiling. The
 * constants hold steps and records that entries share or that would make them hard to read; the
 * array reads them while the module loads, so they have to stand above it.
 */
import { PRACTICE_PASSWORD } from '../../sandbox/people.ts';

/**
 * The global list of routes with their parameters, which React Navigation leaves for an
 * application to fill in. Route names in the table are checked against it, so a renamed route has
 * to be renamed here too.
 */
type Routes = ReactNavigation.RootParamList;
/**
 * Makes one object type for each route and then joins them into a union by indexing with all the
 * names. That keeps a name together with its own parameters: `DetailRkb` takes an `id` and a
 * `level`, which another route may not accept. With `params?: Routes[keyof Routes]` instead, the
 * parameters of one route would pass with the name of another. As `params` is optional, the
 * compiler doesn't notice when a route that needs them gets none.
 */
type Opening = { [Name in keyof Routes]: { route: Name; params?: Routes[Name] } }[keyof Routes];

/**
 * The intersection applies to each member of the `Opening` union, so names and parameters stay
 * paired. Leaving `nrp` out and giving "" differ: the first means the operator, the second a page
 * seen before signing in, as `Login` and `Register` are. `needs: 0` suits steps that send nothing
 * which has to succeed. `ObservasiK3`, for one, ends with the entry of a photo, and no button
 * follows it. `FitToWork` has 2, so one success among its requests isn't enough there.
 */
export type Visit = Opening & {
  /** Who is signed in, if not the operator; "" for nobody. */
  nrp?: string;
  /** "Field: entry > Button". What is pressed after the last entry sends the form. */
  steps?: string;
  /** How many of the requests that follow have to succeed for it, if not one. */
  needs?: number;
  /** The page has nothing to say of a failure: an alert tells of it, or it stays empty without a word. */
  isBareAfterwards?: true;
};

/**
 * The first step of `ChangePassword`. It takes the password from the practice site's own constant,
 * as the entry for `Login` does, so both still match the site when that constant changes.
 */
const oldPassword = `Old Password: ${PRACTICE_PASSWORD}`;
/**
 * Shared by `MyIdentity` and `FamilyInfo`, which ask for the password before they show their data.
 * Of the two buttons, "Tampilkan data" comes before the entry and so merely leads to it;
 * "Continue" comes after the last entry and is what sends.
 */
const verify = `Tampilkan data > Enter password: ${PRACTICE_PASSWORD} > Continue`;
/**
 * Five answers from the middle of the `FitToWork` form, kept apart because the whole wouldn't fit
 * on a line. There is no " > " at either end: the template that takes them in writes one before
 * and one after, and a second would make an empty step.
 */
const healthy =
  'merasa segar: Ya > masalah: Ya > alkohol: Ya > 24 jam terakhir: lebih 6 jam > Kondisi kesehatan: Sehat';
/**
 * Here the entry is the path of a file to upload, written from the project's root. The logo serves
 * because it is in the sources anyway. The label belongs to the pages that use this constant:
 * `MedicalEntry` and `BusinessTripCreate` upload the same file under labels of their own, so they
 * spell the step out.
 */
const photo = 'Unggah Bukti: src/assets/image/logo.png';

/**
 * The record that `DocumentDetail` gets whole, as a parameter, while `DocumentWebView` gets its
 * `urlLink` and `title`, so both show the same document. Both links end in the `id`, 4100. The
 * deadline is five days after the fixed time at which the application is opened, 2026-03-02, so it
 * is still ahead.
 */
const signingDocument = {
  id: '4100',
  title: 'Perjanjian Kerja',
  category: 'Perjanjian',
  status: 'YOUR_TURN',
  deadline: '2026-03-07',
  previewDocumentUrl: 'https://documents.practice/preview/4100.pdf',
  urlLink: 'https://documents.practice/sign/4100',
};

/** Every page that is built, with what can be sent there. */
export const pages: Visit[] = [
  { route: 'Home', nrp: '20871', steps: 'Absen Keluar > Confirm' },
  { route: 'Login', nrp: '', steps: `Select Site: VUK > NRP: 12345 > Password: ${PRACTICE_PASSWORD} > LOGIN` },
  { route: 'Register', nrp: '', steps: 'NRP: 41777 > EMAIL: a@b.id > PASSWORD: Rahasia#1 > SITE: VUK > REGISTER' },
  { route: 'ChangePassword', steps: `${oldPassword} > New Password: Baru#1 > Confirm New Password: Baru#1 > Submit` },
  { route: 'Menu' },
  { route: 'PersonalData', steps: 'Logout', needs: 0 },
  { route: 'MyIdentity', steps: verify },
  { route: 'FamilyInfo', steps: verify },
  { route: 'SettingsScreen' },
  { route: 'AllServices' },
  { route: 'ArrangeQuickAccess' },
  { route: 'Dravik', nrp: '35118' },
  { route: 'Absensi', steps: 'Unduh laporan lembur' },
  {
    route: 'AttendanceRevision',
    steps: 'Checkin: 06:00 > Checkout: 18:00 > Alasan: Lupa absen > Penjelasan Alasan: Rusak > KIRIM',
  },
  { route: 'AttendanceRecordDetail' },
  {
    route: 'Absen',
    steps: 'Ajukan revisi > Tanggal Kehadiran: 2026-02-28 > Reason: Lupa absen > Remark: Rusak > Kirim',
  },
  {
    route: 'FitToWork',
    steps: `Lokasi kerja: Pit Selatan > ${healthy} > obat-obatan: Tidak > SETUJU & KIRIM`,
    needs: 2,
  },
  {
    route: 'StartOpr',
    nrp: '20871',
    steps: 'Pilih Alat > DT4003 > Confirm > HM/KM Start: 12700 > Activity: LOAD & HAUL > Sub Activity: Hauling OB',
    needs: 0,
  },
  { route: 'PreUse', nrp: '18230' },
  { route: 'StopOpr', nrp: '18230', steps: 'Hourmeter: 18260 > Lokasi Parkir: Pit Stop 2 > Kirim' },
  {
    route: 'ChangeAct',
    nrp: '18230',
    steps: 'Activity: COAL HAULING > Sub Activity: Hauling Coal ROM - Crusher > Kirim',
  },
  {
    route: 'Breakdown',
    nrp: '18230',
    steps: 'Minta Perbaikan > Workshop > Deskripsi kerusakan: Rem blong > HM Breakdown: 18255 > Confirm',
  },
  { route: 'Hourmeter' },
  { route: 'DarHistory', nrp: '52066' },
  { route: 'DarStatus', nrp: '52066', isBareAfterwards: true },
  {
    route: 'AktivitasHarian',
    nrp: '52066',
    steps:
      'Jenis Wo: General > Section: Track > Tanggal: 2026-03-01 > ID Breakdown: 2026-03-01 - Non Unit - - > ' +
      'Activity: Training > Jam Mulai: 07:00 > Jam Stop: 11:30 > Keterangan: Pelatihan > Simpan & Kirim',
  },
  {
    route: 'LubHistory',
    nrp: '52066',
    steps:
      'Transaksi baru > STORAGE: TANK WORKSHOP > Confirm > Code Number: DT4007 > HM > Lubrican Type: Coolant Pre-mix > ' +
      'QUANTITY > 5 > Enter > Component: Engine > Position: LH > Status: Top Up > Location: Workshop > ' +
      'Simpan & Kirim > Confirm',
  },
  { route: 'Oil & Grease Transaction', nrp: '52066' },
  { route: 'LeaveSiteHistory' },
  {
    route: 'LeaveSite',
    steps:
      'Jumlah hari izin: 2 > Catatan: Ibu dirawat > Jenis Keperluan Izin: Keluarga sakit > Berangkat: 2026-03-03 > ' +
      'Kirim Data > Ok',
  },
  { route: 'UnsafeCondHistory' },
  { route: 'UnsafeActHistory' },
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
  { route: 'Hazard' },
  { route: 'SayaPeduli' },
  { route: 'ApprovalTar', nrp: '20871', steps: 'Kirim Approval', isBareAfterwards: true },
  {
    route: 'ApprovalHazard',
    nrp: '20871',
    steps: `Action > Tindakan Perbaikan: Tanggul ditinggikan > Status: Closed > ${photo} > Kirim > OK`,
  },
  {
    route: 'MedicalEntry',
    steps:
      'Jenis Claim: Rawat Jalan > Hub Keluarga: Istri > Foto Nota/Kwitansi: src/assets/image/logo.png > ' +
      'Nilai Claim: 150000 > Tambah',
  },
  { route: 'MedicalStaging', nrp: '18230', steps: 'SEND' },
  { route: 'Documents' },
  { route: 'DocumentDetail', params: { document: signingDocument } },
  { route: 'DocumentWebView', params: { url: signingDocument.urlLink, title: signingDocument.title } },
  { route: 'Calculator' },
  { route: 'Medical' },
  { route: 'Approval', nrp: '20871', steps: 'Kirim > Ok' },
  { route: 'ApprovalP2h', nrp: '20871', steps: 'Kirim > Ok' },
  { route: 'ApprovalCuti', nrp: '20871', steps: 'Kirim > OK' },
  { route: 'ApprovalIzin', nrp: '20871', steps: 'Kirim > OK' },
  { route: 'ApprovalDar', nrp: '20871', steps: 'Kirim > Ok' },
  { route: 'ApprovalPenilaian', nrp: '20871' },
  { route: 'ApprovalSk', nrp: '20871' },
  { route: 'ApprovalRkb', nrp: '20871', isBareAfterwards: true },
  { route: 'ListRkb', nrp: '20871', isBareAfterwards: true },
  {
    route: 'DetailRkb',
    params: { id: 'RKB-0412', level: 'SH' },
    nrp: '20871',
    steps: 'Radio HT 5 Watt: Approved > Simpan',
  },
  {
    route: 'LeaveEntry',
    steps: 'Tanggal Awal Cuti: 2026-03-09 > Lapangan: 14 > Catatan: Pulang ke Malang > KIRIM',
  },
  { route: 'Reimbursement' },
  {
    route: 'ReimbursementCreate',
    steps: 'Judul Reimbursement: Hotel > Nama Item: Hotel > Jumlah (Rp): 1350000 > + Tambah PIC: Finance VUK > Submit',
  },
  { route: 'LeaveHistory' },
  { route: 'LeaveHistoryDetail', params: { leaveId: '2603' }, steps: 'Unduh E-Tiket' },
  { route: 'Kpi', nrp: '20871', isBareAfterwards: true },
  { route: 'ActivityAgenda', steps: 'Daftar > OK' },
  {
    route: 'JoinEventScanner',
    steps: 'Input Kode Manual > Kode event: EVT-SAFETY2026 > Check-in > OK',
  },
  { route: 'Koperasi', isBareAfterwards: true },
  { route: 'BusinessTrip' },
  {
    route: 'BusinessTripCreate',
    steps:
      'Agenda: Sertifikasi > Tempat: Balikpapan > Uang Dinas: 2500000 > Bukti Undangan > ' +
      'Galeri: src/assets/image/logo.png > Submit',
    isBareAfterwards: true, // the history to which it leads consists of buttons
  },
  { route: 'BusinessTripDetail', params: { id: '1' }, isBareAfterwards: true },
  { route: 'COPHome' },
  { route: 'COPApply' },
  { route: 'COPSimulation' },
  { route: 'COPMyCar' },
];
