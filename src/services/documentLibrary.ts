import { settings } from '@/config/settings';
import { path } from '@/utils/path';
import { listOf, type Reply, recordsOf, rowsOf, textsOf } from '@/utils/reply';
import { http } from './http';

/** What everybody may read. Each kind of document comes from a service of the head office. */

const toK3PlmDocument = (row: Reply) =>
  textsOf(row, ['doc_id', 'dept', 'doc_title', 'doc_type', 'last_revision', 'attachment']);

/** How a site works safely, in a PDF at `attachment`. */
export type K3PlmDocument = ReturnType<typeof toK3PlmDocument>;

function checkSite(site: string) {
  if (!site) throw new Error('Site belum dipilih');
}

/** Those of a site, named by its code. */
export async function getK3PlmDocuments(site: string) {
  checkSite(site);
  const { data } = await http.get(settings.k3DocumentsRoot + path`/api/document-control/K3PLM?site=${site}`);
  return listOf(data).map(toK3PlmDocument);
}

const toAwardDocument = (row: Reply) => textsOf(row, ['docName', 'attachment']);

export type AwardDocument = ReturnType<typeof toAwardDocument>;

export async function getAwards() {
  const { data } = await http.get(`${settings.awardsRoot}/documents/awards`);
  return rowsOf(data).map(toAwardDocument);
}

const toQccDocument = (row: Reply) => ({
  ...textsOf(row, ['qccId', 'site', 'title', 'status', 'dept', 'fileActivityPlan']),
  /** Who is in charge. */
  pic: recordsOf(row.pic).map((person) => textsOf(person, ['nrp', 'nama', 'posisi'])),
});

/** A project of a quality circle, with its plan in a PDF at `fileActivityPlan`. */
export type QccDocument = ReturnType<typeof toQccDocument>;

/** The projects of a site in one year, or in "all". One without a title is never shown. */
export async function getQccDocuments(site: string, year: string) {
  checkSite(site);
  const { data } = await http.get(settings.qccRoot + path`/qcc/list-all?site=${site}&tahun=${year}`);
  return rowsOf(data)
    .map(toQccDocument)
    .filter(({ title }) => title);
}
