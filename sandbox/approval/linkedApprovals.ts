/*
 * Offers lists of open approvals, one for each kind, and the web pages on which they are answered.
 * A row's `url` leads to the page of that approval, whose form posts back to the same address. The
 * answer is kept on the shared approval, so it drops out of the lists.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { colleagues } from '../hse/lists.ts';
import type { Site } from '../site.ts';
import { outsideAddress, outsidePage } from './outside.ts';

/**
 * Used for the links in the rows and, as a path, for the routes of the pages; both must agree or
 * the links lead nowhere.
 */
const HOST = 'https://approvals.practice';

/** The site's lists of what is decided outside the application. */
export function linkedApprovalApi(site: Site) {
  // `details` is spread after the person, so its fields win where names are the same. An unknown
  // person adds no fields.
  const rows = (c: Context, ...of: Parameters<Site['linkedWaitingFor']>) =>
    c.json(
      site.linkedWaitingFor(...of).map(({ id, nrp, details }) => ({
        ...colleagues(site).find((person) => person.nrp === nrp),
        ...details,
        url: outsideAddress(c, `${HOST}/${id}`),
      })),
    );
  return new Hono()
    .get('/listAppvPenilaian/:nrp', (c) => rows(c, c.req.param('nrp'), 'penilaian'))
    .get('/listAppvSK/:nrp', (c) => rows(c, c.req.param('nrp'), 'SK'))
    .get('/listAppvRKB', (c) => rows(c, c.req.query('nrp'), 'rkb'));
}

/** The pages on which they are decided. */
export const linkedApprovalPages = (site: Site) =>
  new Hono()
    .basePath(`/${HOST.replace('://', '/')}`)
    .get('/:id', (c) => {
      const approval = site.linkedApprovals.find(({ id }) => String(id) === c.req.param('id'));
      // Once answered, the page shows the answer in place of the buttons.
      if (!approval || approval.answer) return outsidePage(c, approval?.answer ?? 'Tidak ada', '');
      const details = Object.values({ nrp: approval.nrp, ...approval.details });
      return outsidePage(
        c,
        'Persetujuan',
        html`<p>${details.join(' · ')}</p>
          <form method="post">
            <button name="answer" value="Disetujui">Setujui</button>
            <button name="answer" value="Ditolak">Tolak</button>
          </form>`,
      );
    })
    .post('/:id', async (c) => {
      const approval = site.linkedApprovals.find(({ id }) => String(id) === c.req.param('id'));
      const { answer } = await c.req.parseBody();
      // The first answer stands: `??=` ignores a second post, for instance from a page left open.
      if (approval) approval.answer ??= String(answer);
      // Sends the browser back with a GET, so it shows the answer and a reload doesn't post again.
      return c.redirect(c.req.url);
    });
