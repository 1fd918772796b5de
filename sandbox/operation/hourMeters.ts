import { Hono } from 'hono';
import { SIGNED_OUT } from '../auth.ts';
import { sendPdf } from '../sendPdf.ts';
import type { Site } from '../site.ts';

/** Finished operations, newest first: how many days ago, from which reading to which. Some checks were made on paper. */
const PAST: [daysAgo: number, hmStart: number, hmStop: number, isOnPaper?: boolean][] = [
  [1, 18238.1, 18250.4],
  [2, 18215.6, 18226.9],
  [4, 18180.2, 18191.7],
  [6, 18143.5, 18154.3, true],
  [7, 18120.8, 18132.6],
  [8, 18097.4, 18109.1],
  [9, 18075, 18086.2],
  [11, 18040.7, 18051.9],
  [12, 18018.3, 18029.8, true],
  [13, 17996.9, 18007.5],
  [14, 17973.2, 17984.8],
  [15, 17950.4, 17961.7],
];

/** Where the document of a pre-use check lies, below the site's API. */
export const checkDocumentOf = (unit: string, date: string) => `dokumen/p2h/${unit}_${date}.pdf`;

/** What the operators have done on their units, and the pre-use checks with which they began. */
export function hourMetersApi(site: Site) {
  function hourMetersOf(nrp: string) {
    const unit = nrp === '18230' ? 'DT4021' : 'EX2041';
    const past = PAST.map(([daysAgo, hm_start, hm_stop, isOnPaper]) => {
      const tanggal = site.date(-daysAgo);
      return { tanggal, unit, hm_start, hm_stop, url: isOnPaper ? null : checkDocumentOf(unit, tanggal) };
    });
    const newest = site.operations
      .filter((operation) => operation.nrp === nrp)
      .map(({ tanggal, unit, hm_start, hm_stop, url }) => ({ tanggal, unit, hm_start, hm_stop, url }));
    return [...newest, ...past];
  }

  return new Hono()
    .get('/hm2', (c) => {
      const person = site.personOf(c.req.query('token'));
      if (!person) return c.json(SIGNED_OUT, 401);
      return c.json({ hm: person.exp_simper ? hourMetersOf(person.nrp) : [] });
    })
    .get('/dokumen/p2h/:name', (c) => {
      const [unit = '', date = ''] = c.req.param('name').replace('.pdf', '').split('_');
      return sendPdf(c, ['PEMERIKSAAN SEBELUM PENGGUNAAN (P2H)', `Unit ${unit}`, `Tanggal ${date}`, 'Layak operasi']);
    });
}
