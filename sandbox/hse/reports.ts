/*
 * Serves the safety reports over HTTP: the choices for a form, a person's earlier reports, the
 * questions of a form, and the photo filed as evidence. The table of kinds drives a loop that
 * registers the same three routes for each kind, so a kind differs only in its route names, its
 * lists and the way its row is built. A form receives lists with ids and sends those ids back as
 * text; toRow looks the names up before the site stores the report. History therefore returns
 * stored names and doesn't consult the lists again. The site object holds all reports, and both
 * the filing and the reading routes work on it.
 */
import { Hono } from 'hono';
import { sendPicture } from '../sendPicture.ts';
import type { Site } from '../site.ts';
import {
  acts,
  alertness,
  colleagues,
  companies,
  conditions,
  inspections,
  locations,
  meetings,
  observations,
  outcomes,
  statuses,
} from './lists.ts';
import type { ReportRow } from './reportBook.ts';

/**
 * The parts of a submitted form by name. A part that is absent or was sent as "null" reads as
 * undefined, so toRow has to cope with gaps.
 */
type Parts = Record<string, string | undefined>;

/**
 * What sets one kind of report apart. Its key in the table is both the path for filing and the
 * kind under which the report is stored and found again.
 */
type Kind = {
  form: string;
  history: string;
  lists: (site: Site) => object;
  toRow: (parts: Parts, nameOf: (nrp?: string) => string | undefined) => ReportRow;
};

/**
 * Ids are numbers but form parts are text, so they are compared as text: "3" finds id 3, while
 * "03" finds nothing. An unknown or absent code gives undefined instead of failing.
 */
const named = <Key extends string>(list: ({ id: number } & Record<Key, string>)[], key: Key, code?: string) =>
  list.find(({ id }) => String(id) === code)?.[key];
const place = (code?: string) => named(locations, 'nama', code);
/**
 * The same lookup for lists that keep their code in value and their name in text.
 */
const textOf = (list: { value: number; text: string }[], code?: string) =>
  list.find(({ value }) => String(value) === code)?.text;

/**
 * Leaves out the questions; the two question routes below hand them out for one form at a time.
 */
const titles = (forms: { id: number; judul: string }[]) => forms.map(({ id, judul }) => ({ id, judul }));
const codeNumbers = ({ units }: Site) => units.map(({ cn }) => ({ code_number: cn }));

/**
 * The field names in the rows matter beyond the history: reportedHere in yearBook.ts reads dates,
 * places, categories and status from them, so renaming one here changes what is counted there.
 */
const kinds: Record<string, Kind> = {
  kta: {
    form: 'ktaForm',
    history: 'ktaHistory',
    lists: (site) => ({ lokasi: locations, kta: conditions, nama: colleagues(site), status: statuses }),
    // The code in kategori ends up as a name in tte, which reportedHere takes as the category. The
    // status starts as Open, so a new report counts as not closed.
    toRow: ({ dept, lokasi, detail, tanggal, kategori, pic, desk }, nameOf) => ({
      dept,
      lokasi: place(lokasi),
      detail,
      tanggal,
      tte: named(conditions, 'value', kategori),
      pic_emp: nameOf(pic),
      status: 'Open',
      deskripsi: desk,
    }),
  },
  tta: {
    form: 'ttaForm',
    history: 'ttaHistory',
    lists: (site) => ({ lokasi: locations, tta: acts, nama: colleagues(site), status: statuses }),
    toRow: ({ nrp, lokasi, detail, tanggal, tta, pic, desk }, nameOf) => ({
      jabatan: nameOf(nrp),
      lokasi: place(lokasi),
      detail,
      tanggal,
      tta: named(acts, 'value', tta),
      pic_emp: nameOf(pic),
      status: 'Open',
      deskripsi: desk,
    }),
  },
  wakeupcall: {
    form: 'wakeupcallForm',
    history: 'wakeupcallHistory',
    lists: (site) => ({
      lokasi: locations,
      nama: colleagues(site),
      unit: codeNumbers(site),
      kondisi: alertness,
      hasil: outcomes,
    }),
    // Condition and result are stored as texts, not codes. yearBook.ts draws its generated reports
    // from the same texts, so both fall into the same group when shares are counted.
    toRow: ({ unit, lokasi, tanggal, operator, kondisi, hasil }, nameOf) => ({
      cn: unit,
      lokasi: place(lokasi),
      created_date: tanggal,
      operator: nameOf(operator),
      kondisi: textOf(alertness, kondisi),
      hasil: textOf(outcomes, hasil),
    }),
  },
  pkritis: {
    form: 'pkritisForm',
    history: 'pkritisHistory',
    lists: () => ({ lokasi: locations }),
    toRow: ({ lokasi, detail, tanggal, pekerjaan, nrp }, nameOf) => ({
      lokasi: place(lokasi),
      lokasi_detail: detail,
      tanggal,
      kategori: 'Pekerjaan Kritis',
      pic_emp: nameOf(nrp),
      pekerjaan,
    }),
  },
  meeting: {
    form: 'meetingForm',
    history: 'meetingHistory',
    lists: () => ({ company: companies, kategori: meetings, lokasi: locations }),
    // Only the place and the company are looked up; kategori is stored just as the form sent it.
    // The place goes into detail_lokasi, which reportedHere reads when a row has no lokasi.
    toRow: ({ comp, lokasi, detail, tanggal, kategori, topik }) => ({
      site: 'VUK',
      detail_lokasi: place(lokasi),
      detail,
      created_date: tanggal,
      perusahaan: named(companies, 'perusahaan', comp),
      kategori,
      topik,
    }),
  },
  coaching: {
    form: 'coachingForm',
    history: 'coachingHistory',
    lists: (site) => ({ lokasi: locations, nama: colleagues(site) }),
    // The nrp in this row comes from the coaching part. The person who filed the report is kept
    // beside the row, and it is that one by which historyOf filters.
    toRow: ({ dept, lokasi, tanggal, coaching, keterangan }) => ({
      dept,
      lokasi: place(lokasi),
      created_date: tanggal,
      nrp: coaching,
      keterang: keterangan,
    }),
  },
  observasi: {
    form: 'formObservasi',
    history: 'observasiHistory',
    lists: (site) => ({ form: titles(observations), nama: colleagues(site), unit: codeNumbers(site) }),
    toRow: ({ observasi_unit, observasi_nama, tanggal, form_observasi, nrp }, nameOf) => ({
      observasi_unit,
      observasi: observasi_nama,
      inspeksi_date: tanggal,
      pic_emp: nameOf(nrp),
      form_observasi,
    }),
  },
  inspeksi: {
    form: 'inspeksiForm',
    history: 'inspeksiHistory',
    lists: () => ({ form: titles(inspections), lokasi: locations }),
    toRow: ({ dept, lokasi, tanggal, id_inspeksi, nrp, catatan }, nameOf) => ({
      dept,
      lokasi: place(lokasi),
      inspeksi_date: tanggal,
      kategori: named(inspections, 'judul', id_inspeksi),
      pic_emp: nameOf(nrp),
      catatan,
    }),
  },
};

/** A part of a report as the site reads it: "null" is nothing, and a code may stand in quotes. */
const readPart = (text: string) => (text === 'null' ? undefined : text.replace(/^"(.*)"$/, '$1'));

/** The safety reports that employees file and read back. */
export function safetyReportApi(site: Site) {
  const nameOf = (nrp?: string) => colleagues(site).find((person) => person.nrp === nrp)?.nama;
  // Reverses the order in which the site keeps the reports. The filter and map make new arrays
  // first, so reversing leaves the site's own list alone. The photo address is spread in last and
  // wins over a row field of that name.
  const historyOf = (nrp: string | undefined, wanted: string) => ({
    history: site.safetyReports
      .filter(({ kind, ...report }) => kind === wanted && report.nrp === nrp)
      .map((report) => ({ id: report.id, ...report.row, foto_evidance: site.photoAddressOf(report) }))
      .reverse(),
  });

  const api = new Hono()
    .get('/soalObservasi', (c) => {
      // With an unknown id, form is undefined, and JSON leaves the missing soal out: the answer is
      // an empty object with status 200. Questions are numbered from 1 by position.
      const form = observations.find(({ id }) => String(id) === c.req.query('id'));
      return c.json({ soal: form?.soal.map((item, place) => ({ id: place + 1, item, component_name: form.judul })) });
    })
    .get('/inspeksiSoal', (c) => {
      const form = inspections.find(({ id }) => String(id) === c.req.query('id'));
      return c.json({ soal: form?.soal.map(([item, standard], place) => ({ id: place + 1, item, standard })) });
    })
    .get('/inspeksiHistory', (c) => c.json(historyOf(c.req.query('nrp'), 'inspeksi')))
    .get('/evidence/:file', async (c) => {
      // The file name is the report's id with .jpg, so 12.jpg finds report 12. The ending is part
      // of the name only; the content type comes from the stored photo.
      const photo = site.safetyReports.find(({ id }) => `${id}.jpg` === c.req.param('file'))?.photo;
      if (!photo) return sendPicture(c, 'sandbox/assets/jumbotron/helmet.png');
      return c.body(await photo.arrayBuffer(), 200, { 'Content-Type': photo.type });
    });

  // For kta this makes GET /ktaForm/:nrp, GET /ktaHistory/:nrp and POST /kta. The lists don't
  // depend on the nrp in the path.
  for (const [kind, { form, history, lists, toRow }] of Object.entries(kinds))
    api
      .get(`/${form}/:nrp`, (c) => c.json(lists(site)))
      .get(`/${history}/:nrp`, (c) => c.json(historyOf(c.req.param('nrp'), kind)))
      .post(`/${kind}`, async (c) => {
        // Taking the photo out first keeps it from being turned into text with the other parts.
        const { receipt, ...body } = await c.req.parseBody();
        // A form without a chosen file may still send an empty one, hence the check of the size.
        // Nothing has been stored yet when this refuses.
        if (!(receipt instanceof File) || receipt.size === 0) return c.json({ message: 'Foto bukti wajib ada' }, 422);
        const parts = Object.fromEntries(Object.entries(body).map(([part, text]) => [part, readPart(String(text))]));
        // Some kinds, such as pkritis, use nrp for the person in pic_emp, so pembuat goes first
        // when it is there. A pembuat sent as "null" has become undefined by now and falls through
        // to nrp.
        const nrp = parts.pembuat ?? parts.nrp ?? '';
        site.addSafetyReport({ kind, nrp, row: toRow(parts, nameOf), photo: receipt });
        return c.json({ message: 'Laporan tersimpan' });
      });
  return api;
}
