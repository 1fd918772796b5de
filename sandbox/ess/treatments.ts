/*
 * Computes a list of clinic treatments for an employee and serves it page by page. Nothing is
 * stored: each call builds the whole list again from the nrp, the household and the site's date,
 * so pages fetched on the same day fit together.
 */
import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import type { Site } from '../site.ts';

const clinics = ['Klinik Medika Utama', 'RS Bakti Husada', 'Klinik Gigi Sehat Senyum', 'RSIA Asih'];
const treatments: [treatment: string, price: number][] = [
  ['Konsultasi dokter umum dan obat', 185_000],
  ['Penambalan gigi', 420_000],
  ['Pemeriksaan darah lengkap', 275_500.5],
  ['Konsultasi dokter spesialis anak, nebulizer dan obat', 512_750],
  ['Fisioterapi punggung bawah', 350_000],
];

/** Of the operator's household, the latest first. */
const treatmentsOf = ({ people, date }: Site, nrp?: string) => {
  const person = people.find((someone) => someone.nrp === nrp);
  // The employee comes first, then the family; without a family list the employee is the only
  // patient.
  const patients = [person?.nama, ...(person?.keluarga ?? []).map(({ nama_keluarga }) => nama_keluarga)];
  return Array.from({ length: nrp === '12345' ? 23 : 0 }, (_, n) => {
    // The lists have different lengths, so their combinations vary. Row 7 takes treatment 7 % 5 =
    // 2 and clinic 7 % 4 = 3, and is dated 4 + 13 * 7 = 95 days ago.
    const [treatment, treatment_price] = treatments[n % treatments.length] ?? [];
    const patient_name = patients[n % patients.length];
    return { date: date(-4 - 13 * n), patient_name, clinic: clinics[n % clinics.length], treatment_price, treatment };
  });
};

/** The head office's account of treatments that were paid without cash. */
export const treatmentService = (site: Site) =>
  new Hono().get(`/https/${settings.siteHostLabels.cashlessTreatments}.tvo-ho.alt/treatment-patients/report`, (c) => {
    const all = treatmentsOf(site, c.req.query('nrp'));
    // Pages count from 1. With 23 rows and a limit of 10, page 3 is slice(20, 30) with the last 3
    // rows, and totalPage is 3.
    const [page, limit] = [Number(c.req.query('page')), Number(c.req.query('limit'))];
    return c.json({
      data: all.slice((page - 1) * limit, page * limit),
      meta: { currentPage: page, totalPage: Math.ceil(all.length / limit), totalData: all.length },
    });
  });
