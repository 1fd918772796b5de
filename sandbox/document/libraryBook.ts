/*
 * Holds the texts of the safety documents, awards and quality projects, and turns them into
 * records when libraryBook is called. Ids come from an entry's place in its table, so reordering a
 * table changes the addresses built on them. Project years are counted back from the clock at that
 * call and stay fixed in the result. The people passed in supply the project teams.
 */
import type { Person } from '../people.ts';

/** On safety and the environment. They hold at every site. */
const k3Documents = [
  ['SHE', 'Kebijakan', 'Kebijakan Keselamatan Pertambangan dan Lingkungan', '05'],
  ['SHE', 'Prosedur', 'Bekerja di Ruang Terbatas (Tangki, Bin, Saluran)', '04'],
  ['SHE', 'Prosedur', 'Izin Kerja Panas: Las, Potong, Gerinda', '06'],
  ['PLT', 'Prosedur', 'Isolasi Energi dan Penandaan (LOTO)', '07'],
  ['SHE', 'Prosedur Darurat', 'Penyelamatan dari Ruang Terbatas', '03'],
  ['SHE', 'Prosedur Darurat', 'Kebakaran Unit di Jalan Hauling', '02'],
  ['SHE', 'Prosedur Darurat', 'Tumpahan Bahan Bakar dan Oli', '04'],
  ['PRD', 'Instruksi Kerja', 'Pemuatan Overburden di Bawah Highwall', '03'],
  ['PRD', 'Instruksi Kerja', 'Parkir dan Ganjal Ban Unit Hauling', '02'],
  ['PLT', 'Instruksi Kerja', 'Penggantian Ban Unit HD785', '05'],
  ['PLT', 'Instruksi Kerja', 'Pembersihan Tangki Bahan Bakar', '01'],
  ['ENG', 'Instruksi Kerja', 'Pemantauan Lereng dan Batas Aman', '03'],
  ['SHE', 'Formulir', 'Daftar Periksa Masuk Ruang Terbatas', '04'],
  ['SHE', 'Formulir', 'Izin Bekerja di Ketinggian', '03'],
  ['HCGS', 'Formulir', 'Pemeriksaan Kebersihan Dapur dan Mess', '02'],
  ['SHE', 'Prosedur', 'Pengelolaan Limbah B3', '05'],
  ['ENG', 'Prosedur', 'Pengelolaan Air Tambang dan Settling Pond', '03'],
  ['SHE', 'Peta', 'Titik Kumpul dan Jalur Evakuasi', '08'],
] as const;

/**
 * Ids are given from 1 in this order, so a new award belongs at the end if the existing ids are to
 * stay.
 */
const awards = [
  'Sertifikat ISO 45001:2018 Keselamatan dan Kesehatan Kerja',
  'Sertifikat ISO 14001:2015 Manajemen Lingkungan',
  'Sertifikat ISO 9001:2015 Manajemen Mutu',
  'Sertifikat SMK3 Kategori Lanjutan',
  'Penghargaan Kecelakaan Nihil Tingkat Provinsi',
  'Penghargaan Pengelolaan Lingkungan Pertambangan',
  'Penghargaan Reklamasi Lahan Terbaik',
  'Kontraktor Tambang Terbaik, Pilihan Pelanggan',
  'Juara Umum Lomba Penyelamatan Tambang',
  'Medali Emas Konvensi Mutu Nasional',
  'Penghargaan Tempat Kerja Ramah Keluarga',
  'Penghargaan Donor Darah Karyawan',
];

/**
 * The columns are years ago, site, department, status and title. The first is a distance, not a
 * year, which keeps the projects recent whenever the book is built.
 */
const projects = [
  [0, 'VUK', 'PLT', 'On Progress', 'Menurunkan Waktu Ganti Ban HD785 dari 95 ke 60 Menit'],
  [0, 'VUK', 'PRD', 'Registered', 'Mempersingkat Antrean Hauler saat Ganti Shift'],
  [0, 'HAZ', 'PLT', 'On Progress', 'Mengurangi Kebocoran Hose Hidrolik PC2000'],
  [1, 'VUK', 'PLT', 'Finished', 'Menghemat Grease pada Unit Loader'],
  [1, 'VUK', 'ENG', 'Finished', 'Mempercepat Survei Kemajuan Tambang dengan Drone'],
  [1, 'VUK', 'SHE', 'Canceled', 'Menekan Debu Jalan Hauling KM 12'],
  [1, 'QO', 'PRD', 'Finished', 'Menaikkan Produktivitas PC1250 di Material Keras'],
  [2, 'VUK', 'HCGS', 'Finished', 'Mengurangi Sisa Makanan di Mess Karyawan'],
  [2, 'HAZ', 'SHE', 'Finished', 'Menaikkan Kualitas Laporan KTA'],
  [4, 'VUK', 'PRD', 'Finished', 'Menurunkan Fuel Ratio Armada HD785'],
] as const;

/** What the head office lets everybody read. */
export const libraryBook = (now: () => Date, people: Person[]) => ({
  k3Documents: k3Documents.map(([dept, doc_type, doc_title, last_revision], place) => ({
    doc_id: 1201 + place,
    dept,
    doc_title,
    doc_type,
    last_revision: `Rev. ${last_revision}`,
  })),
  awards: awards.map((docName, place) => ({ id: place + 1, docName })),
  qccProjects: projects.map(([yearsAgo, site, dept, status, title], place) => {
    // With a clock in 2026, the fourth row has yearsAgo 1 and place 3, which gives the year 2025
    // and the id QCC-2025-307. The falling number differs for each row, so ids stay unique within
    // a year too.
    const year = now().getFullYear() - yearsAgo;
    // The people passed in stand for VUK alone, so a project at another site gets an empty team.
    // At VUK the team is everybody of the project's department, and it is empty if nobody works
    // there.
    const team = people.filter((person) => site === 'VUK' && person.dept === dept);
    return {
      year,
      qccId: `QCC-${year}-${310 - place}`,
      site,
      title,
      status,
      dept,
      pic: team.map(({ nrp, nama, posisi }) => ({ nrp, nama, posisi })),
    };
  }),
});
