/*
 * Lists a person's documents and lets them be previewed, signed or rejected. The list hands out
 * addresses on a separate host for pages, whose routes are served by the same router. Signing and
 * rejecting write the status into the shared objects of site.documents, so the next list shows the
 * result. Both act only on a document whose status is YOUR_TURN, which makes a decision final
 * here.
 */
import { type Context, Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import { sendPdf } from '../sendPdf.ts';
import type { Site } from '../site.ts';
import { signingPage } from './signingPage.ts';

const root = `/${settings.centralHost.replace('://', '/')}/invoice-service/documents`;
const pages = 'https://documents.practice';
const pageRoot = `/${pages.replace('://', '/')}`;

/** The documents that wait for signatures, with their pages, and a ticket for the component kit's page of downloads. */
export function documentService(site: Site) {
  // Preview addresses end in .pdf, and parseInt stops at the dot, so 4100.pdf finds document 4100.
  // A text without leading digits gives NaN, which equals no id.
  const find = (c: Context) => site.documents.find(({ id }) => id === Number.parseInt(c.req.param('id') ?? '', 10));
  // Falls back to the employee number itself when nobody at the site has it.
  const nameOf = (wanted: string) => site.people.find(({ nrp }) => nrp === wanted)?.nama ?? wanted;

  return new Hono()
    .get(`${root}/users/:nrp`, (c) => {
      const documents = site.documents
        .filter(({ nrp }) => nrp === c.req.param('nrp'))
        .map(({ nrp: _, isScanned, ...document }) => ({
          ...document,
          previewDocumentUrl: isScanned ? `${pages}/preview/${document.id}.pdf` : null,
          urlLink: `${pages}/sign/${document.id}`,
        }));
      return c.json({ status: 'success', data: { documents } });
    })
    .post(`${root}/reject/:id`, async (c) => {
      const { nrp } = (await c.req.json()) as { nrp: string };
      const document = find(c);
      if (document?.nrp !== nrp || document.status !== 'YOUR_TURN')
        return c.json({ message: 'Dokumen ini tidak menunggu Anda' }, 409);
      document.status = 'REJECTED';
      return c.json({ message: 'Penolakan Anda telah dicatat' });
    })
    .get(`${pageRoot}/preview/:id`, (c) => {
      const document = find(c);
      if (!document) return c.notFound();
      const { title, nrp, deadline } = document;
      return sendPdf(c, [title.toUpperCase(), '', `${nameOf(nrp)}, NRP ${nrp}`, `Batas waktu: ${deadline ?? '-'}`]);
    })
    .on(['GET', 'POST'], `${pageRoot}/sign/:id`, (c) => {
      const document = find(c);
      if (!document) return c.notFound();
      // The form posts to the address of its own page, so one handler serves both methods. A
      // second POST finds SIGNED and just shows the page again. The status has to change before
      // the page is drawn, or the button would still be there.
      if (c.req.method === 'POST' && document.status === 'YOUR_TURN') document.status = 'SIGNED';
      return c.html(signingPage(document, nameOf(document.nrp)));
    })
    .get(`${pageRoot}/e-ticket`, (c) =>
      sendPdf(c, ['E-TIKET', 'Budi Santoso', 'Balikpapan (BPN) - Jakarta (CGK)', '7 Maret 2026, 09.40']),
    );
}
