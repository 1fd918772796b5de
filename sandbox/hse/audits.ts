/*
 * Serves the audits of mechanics from two routes, a paged history for each type and the details of
 * one audit. Nothing is stored: every request rebuilds the same 25 records from their place in the
 * list and the site's dates, so an id read from the history can be found again by the detail
 * route. A check of the client id runs before both routes and ends the request with 401 if it does
 * not match.
 */
import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import type { Site } from '../site.ts';

/**
 * Page size when the query names none; the 25 audits then fill three pages.
 */
const LIMIT = 10;

/** Each with the years of service, the grade and the next one. */
const mechanics = [
  ['Joko Susilo', '52066', 7, '1E', 'Mekanik Muda'],
  ['Andi Pratama', '41777', 1, '1B', 'Mekanik Pemula'],
  ['Dedi Kurniawan', '52110', 4, '1D', 'Mekanik Muda'],
  ['Wahyu Setiawan', '52204', 11, '2A', 'Mekanik Madya'],
] as const;

/**
 * The place in this list decides the outcome: the first two are passed, the third is failed and
 * carries the note.
 */
const competencies = [
  ['Overhaul swing motor', 'HYD-204', 'Excavator PC2000-8', 'EX2038'],
  ['Penyetelan valve engine', 'ENG-112', '', 'DT4019'],
  ['Diagnosa kelistrikan lampu kerja', 'ELC-031', 'Dump truck HD785', 'DT4107'],
] as const;

/** The newest is still to be held, and every seventh says nothing of the mechanic. */
function auditOf(site: Site, type: string, place: number) {
  // The remainder keeps the index in range, so place 5 is the second mechanic again; the fallback
  // only satisfies the type.
  const [name, nik, years, code, grade] = mechanics[place % mechanics.length] ?? mechanics[0];
  const isPlanned = place === 0;
  // Place 0 lies 14 days ahead, and each further one 45 days earlier: place 1 is 31 days ago,
  // place 2 is 76.
  const day = site.date(14 - 45 * place);
  // Places 1, 4, 7 and so on fail. The findings use the same remainder for hasSP and
  // trainingMluPassed, so change them together.
  const isEligible = place % 3 !== 1;
  return {
    id: `${type}-${125 - place}`,
    eligibility: isPlanned ? null : isEligible ? 'ELIGIBLE' : 'NOT_ELIGIBLE',
    rating: isPlanned ? null : isEligible ? 'B' : 'D',
    auditDate: isPlanned ? null : `${day}T02:15:00.000Z`,
    scheduledDate: day,
    semester: Number(day.slice(5, 7)) > 6 ? 2 : 1,
    year: Number(day.slice(0, 4)),
    auditYear: Number(day.slice(0, 4)),
    employee:
      place % 7 === 6
        ? null
        : {
            name,
            nik,
            currentGrade: { code, name: grade },
            gradeStartDate: site.date(-400),
            siteName: 'VUK',
            section: { name: 'Plant', code: 'PLT', type: 'Track' },
          },
    masaKerjaMonths: years * 12 + 3,
  };
}

/** What an audit has found. */
const findingsOf = (site: Site, place: number) => ({
  atrPercentage: 87,
  tarCount: 3,
  darHours: 7.5,
  mprAverage: 4,
  jobExperienceCount: 12,
  hasSP: place % 3 === 1,
  trainingMluPassed: place % 3 !== 1,
  notes: 'Rapi dan teliti. Pembacaan skema hidrolik masih perlu dilatih.',
  auditor: { name: 'Hendra Gunawan' },
  createdAt: `${site.date(-45 * place)}T00:05:00.000Z`,
  updatedAt: `${site.date(15 - 45 * place)}T03:40:00.000Z`,
  items: competencies.map(([name, code, unit, cn], item) => ({
    id: item + 1,
    passed: item < 2,
    competency: { name, code },
    unit: { name: unit, code: cn },
    workOrder1: `WO-${4400 + item}`,
    workOrder2: item ? '' : 'WO-4391',
    workOrder3: null,
    notes: item === 2 ? 'Perlu bimbingan saat membaca wiring diagram' : '',
  })),
});

/** Where the audits of mechanics are kept: 25 of each type, the newest first. */
export function auditService(site: Site) {
  const root = `/${settings.audits.root.replace('://', '/')}/mobile`;
  const auditsOf = (type: string) => Array.from({ length: 25 }, (_, place) => auditOf(site, type, place));
  return new Hono()
    .use(`${root}/*`, async (c, next) =>
      c.req.header('x-client-id') === settings.audits.clientId
        ? next()
        : c.json({ success: false, message: 'Aplikasi tidak dikenal' }, 401),
    )
    .get(`${root}/:history{ml[cu]-history}`, (c) => {
      // The first three letters, mlc or mlu, are the type with which the ids begin.
      const audits = auditsOf(c.req.param('history').slice(0, 3));
      const { page = '1', limit = LIMIT } = c.req.query();
      // Page 3 of 10 ends at 30, so the slice from 20 returns the last five audits; a page beyond
      // that is empty.
      const end = Number(page) * Number(limit);
      return c.json({
        success: true,
        data: audits.slice(end - Number(limit), end),
        meta: { totalPage: Math.ceil(audits.length / Number(limit)) },
      });
    })
    .get(`${root}/:audits{ml[cu]-audits}/:id`, (c) => {
      const audits = auditsOf(c.req.param('audits').slice(0, 3));
      const place = audits.findIndex(({ id }) => id === c.req.param('id'));
      if (place < 0) return c.json({ success: false, message: 'Audit tidak ditemukan' }, 404);
      // Place 0 has not been held yet: spreading false adds nothing, so it comes without findings.
      return c.json({ success: true, data: { ...audits[place], ...(place > 0 && findingsOf(site, place)) } });
    });
}
