/*
 * Holds the choices that the safety forms offer and that other modules use to turn an id or code
 * back into a name. Most lists are plain names numbered by two small helpers, so an id follows
 * from the place of its name. Colleagues are put together on each call from the site's people and
 * a fixed crew.
 */
import type { Site } from '../site.ts';

/**
 * The id is the first number plus the place, so Workshop, fourth from 11, is 14. The cast is
 * needed because TypeScript widens a computed key to any string.
 */
const numbered = <Key extends string>(first: number, key: Key, names: string[]) =>
  names.map((name, place) => ({ id: first + place, [key]: name }) as { id: number } & Record<Key, string>);

/**
 * Add new names at the end: one put in between shifts the ids after it, and the figures test files
 * its reports with location 11.
 */
export const locations = numbered(11, 'nama', [
  'Pit Selatan',
  'Pit Utara',
  'Disposal Timur',
  'Workshop',
  'Parkir Utara',
  'Jalan Hauling KM 12 - KM 18',
  'Office',
  'Mess Karyawan',
  'Settling Pond 3',
  'Pit Stop 2',
]);

/**
 * These run from 31 to 39. Each numbered list starts far enough from the one before that no id
 * occurs twice among them.
 */
export const conditions = numbered(31, 'value', [
  'Jalan',
  'Tangga / handrail',
  'Penerangan kurang',
  'Housekeeping dan penataan area kerja',
  'Instalasi listrik',
  'Tanggul',
  'Rambu',
  'Alat pemadam api tidak tersedia atau terhalang barang lain',
  'Material menggantung',
]);
export const acts = numbered(51, 'value', [
  'APD',
  'Kecepatan',
  'Jarak aman antar unit',
  'Sabuk pengaman',
  'Telepon',
  'Parkir tanpa ganjal ban',
  'Bekerja di ketinggian tanpa full body harness',
  'LOTO',
  'Merokok',
]);
export const meetings = numbered(71, 'value', ['P5M', 'Safety Talk', 'Komite K3L']);
export const companies = numbered(81, 'perusahaan', ['PRODUCTION', 'PLANT', 'ENGINEERING', 'PT Mitra Boga (Catering)']);

/** Each by its code in the figures, its name, and the code that its employees carry, where that is another. */
const departments = [
  ['PRO', 'Produksi', 'PRD'],
  ['PLT', 'Plant / Workshop'],
  ['FLO', 'FA & Logistik'],
  ['ENG', 'Engineering'],
  ['HCG', 'HCGS & Camp', 'HCGS'],
  ['SHE', 'SHE'],
  ['TVK', 'Tarvo Academy'],
  ['MNG', 'Manajemen'],
  ['ICT', 'ICT'],
] as const;
export const departmentCodes = departments.map(([code]) => code);

/** By its name or any of its codes. */
export function departmentOf(name = '') {
  // PRO, PRD and Produksi all lead to PRO with Produksi; the third entry is used only for the
  // search. An unknown name comes back as both code and department, and a missing one as two empty
  // texts.
  const [dept, department] = departments.find((names) => names.some((known) => known === name)) ?? [name, name];
  return { dept, department };
}

/**
 * Values count from 1, so Closed is 2 among the statuses.
 */
const texts = (names: string[]) => names.map((text, place) => ({ value: place + 1, text }));
export const statuses = texts(['Open', 'Closed', 'Progress', 'Continue']);
export const alertness = texts(['Fit', 'Fatigue']);
export const outcomes = texts(['Lanjut bekerja', 'Istirahat 15 menit', 'Diganti operator lain']);

/** The forms of observations and inspections, each with what it asks. */
export const observations = [
  {
    id: 901,
    judul: 'Observasi Pengoperasian HD',
    soal: ['Memakai sabuk pengaman', 'Menjaga jarak aman', 'Memberi sein'],
  },
  { id: 902, judul: 'Observasi Pengisian Bahan Bakar', soal: ['Mesin dimatikan', 'Kabel grounding terpasang'] },
];
/**
 * Unlike the observations, each question here is a pair: what to look at and the condition it
 * should be in.
 */
export const inspections = [
  {
    id: 951,
    judul: 'Inspeksi Workshop',
    soal: [
      ['Lantai kerja', 'Bersih dari oli dan benda asing'],
      ['APAR', 'Terisi, mudah dijangkau, diperiksa bulan ini'],
      ['Alat angkat', 'Bersertifikat dan tidak rusak'],
    ],
  },
  { id: 952, judul: 'Inspeksi Jalan Hauling', soal: [['Tanggul', 'Minimal setengah tinggi roda terbesar']] },
];

/**
 * These are known only here and not among the site's people; their jabatan is the position in
 * capitals.
 */
const crew = [
  ['20455', 'Slamet Riyadi', 'Group Leader Hauling'],
  ['21102', 'Yohanes Tandi', 'Group Leader Plant'],
  ['18511', 'Bambang Irawan', 'Operator Dozer'],
  ['18722', 'Made Suartana', 'Operator Dump Truck'],
  ['19004', 'Frans Lamba', 'Operator Grader'],
  ['19230', 'Hendra Gunawan', 'Operator Excavator'],
  ['52110', 'Dedi Kurniawan', 'Mekanik Tyre'],
  ['31077', 'Lina Marlina', 'Safety Officer'],
] as const;

/** Everybody whom a report can name. */
export const colleagues = ({ people }: Site) => [
  ...people.map(({ nrp, nama, posisi = '', jabatan = '' }) => ({ nrp, nama, posisi, jabatan })),
  ...crew.map(([nrp, nama, posisi]) => ({ nrp, nama, posisi, jabatan: posisi.toUpperCase() })),
];
