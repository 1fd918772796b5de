/*
 * Serves three libraries, each with a list as JSON and a PDF route for single entries. The lists
 * give attachment addresses on the service's own root, and routeOf turns the same root into the
 * path under which the router expects the request. An id in an attachment address therefore leads
 * back to the entry that it was made from. Nothing here changes the site's data.
 */
import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import { sendPdf } from '../sendPdf.ts';
import type { Site } from '../site.ts';

const { k3DocumentsRoot, awardsRoot, qccRoot } = settings;
const routeOf = (root: string) => `/${root.replace('://', '/')}`;

/** The services that keep the documents of safety, the awards, and the projects of the quality circles. */
export const documentLibraries = ({ k3Documents, awards, qccProjects }: Site) =>
  new Hono()
    .get(`${routeOf(k3DocumentsRoot)}/api/document-control/K3PLM`, (c) =>
      c.json(k3Documents.map((document) => ({ ...document, attachment: `${k3DocumentsRoot}/pdf/${document.doc_id}` }))),
    )
    .get(`${routeOf(k3DocumentsRoot)}/pdf/:id`, (c) => {
      const document = k3Documents.find(({ doc_id }) => String(doc_id) === c.req.param('id'));
      // The list gives maps an attachment address like the rest, so opening one ends here with a
      // 404.
      if (!document || document.doc_type === 'Peta') return c.notFound(); // maps have never been scanned
      const { doc_type, doc_title, doc_id, dept, last_revision } = document;
      return sendPdf(c, [doc_type.toUpperCase(), doc_title, '', `Nomor ${doc_id}, ${dept}, ${last_revision}`]);
    })
    .get(`${routeOf(awardsRoot)}/documents/awards`, (c) =>
      c.json({ data: awards.map(({ id, docName }) => ({ docName, attachment: `${awardsRoot}/pdf/${id}` })) }),
    )
    .get(`${routeOf(awardsRoot)}/pdf/:id`, (c) => {
      // Route parameters are texts while award ids are numbers, hence the conversion before
      // comparing.
      const award = awards.find(({ id }) => String(id) === c.req.param('id'));
      return award ? sendPdf(c, [award.docName, '', 'PT Tarvo Mitra Karya']) : c.notFound();
    })
    .get(`${routeOf(qccRoot)}/qcc/list-all`, (c) => {
      const { site, tahun } = c.req.query();
      // The site must match exactly, and tahun is either the word all or a year as text. The year
      // is taken off the rows that go out, though it remains readable within qccId.
      const data = qccProjects
        .filter((project) => project.site === site && (tahun === 'all' || tahun === String(project.year)))
        .map(({ year: _, ...project }) => ({ ...project, fileActivityPlan: `${qccRoot}/pdf/${project.qccId}` }));
      return c.json({ data });
    })
    .get(`${routeOf(qccRoot)}/pdf/:id`, (c) => {
      const project = qccProjects.find(({ qccId }) => qccId === c.req.param('id'));
      if (!project) return c.notFound();
      const { title, site, dept, year } = project;
      return sendPdf(c, ['ACTIVITY PLAN', title, '', `Site ${site}, ${dept}, ${year}`]);
    });
