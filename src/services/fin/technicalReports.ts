import { siteHost } from '@/config/site';
import type { PickedFile } from '@/platform/types';
import { path } from '@/utils/path';
import { INCOMPLETE, idOf, isRecord, type Reply, recordIn, recordOf, recordsOf, rowsOf, textsOf } from '@/utils/reply';
import { readToken } from '../auth/session';
import { http, isInDoubt, RequestFailure } from '../http';
import { asMultipart, toMultipart } from '../multipart';

const hostOf = (publicName: string) => siteHost('technicalReports', publicName);

/** Where a site keeps its technical analysis reports, and what tells it who asks. */
export async function openReports(publicName: string) {
  const token = await readToken();
  return { host: hostOf(publicName), token, headers: { Authorization: `Bearer ${token}` } };
}

async function ask(publicName: string, route: string) {
  const { host, headers } = await openReports(publicName);
  return (await http.get(`${host}/reports${route}`, { headers })).data as unknown;
}

export type TarHistoryItem = ReturnType<typeof toHistoryItem>;

const toHistoryItem = (report: Reply) =>
  textsOf(report, [
    'id',
    'noSurat', // TAR-069-03-2026: its month and its year are the last two
    'idBreakdown',
    'codeNumber',
    'unitNumber',
    'modelUnit',
    'statusProblem',
    'status', // how far its approval is, in the service's own words
  ]);

export const listTarUrl = (publicName: string) => `${hostOf(publicName)}/reports`;

/** The reports of whoever is signed in. */
export const getListTar = async (publicName: string) => rowsOf(await ask(publicName, '')).map(toHistoryItem);

/** A breakdown that can be reported on. */
export type DataUnitOption = ReturnType<typeof toDataUnitOption>;

const toDataUnitOption = (option: Reply) => ({
  ...textsOf(option, ['id', 'formatted', 'date']),
  /** Names the breakdown to the service, which gets it back as it came. */
  originalId: idOf(option.originalId),
});

export async function getListDataUnit(publicName: string, search: string) {
  return rowsOf(await ask(publicName, `/data-units${search && path`?search=${search}`}`)).map(toDataUnitOption);
}

/** The unit that has broken down, and what is wrong with it. */
export type DataUnitDetail = Awaited<ReturnType<typeof getDetailDataUnit>>;

export async function getDetailDataUnit(publicName: string, originalId: DataUnitOption['originalId']) {
  const data = recordOf(recordOf(await ask(publicName, path`/data-unit/${originalId}`)).data);
  return {
    ...textsOf(data, [
      'cn',
      'model',
      'sn',
      'brand',
      'eng_type',
      'eng_sn',
      'hm_bd', // the hour meter at the breakdown
      'min_hm', // the bounds of the hour meter that a report may state
      'max_hm',
      'bd_category',
    ]),
    bd_parts: recordsOf(data.bd_parts).map((part) => textsOf(part, ['part', 'partProblem'])),
  };
}

/** The group leaders who can be named as supervisors. The service asks nobody's name for them. */
export async function getSupervisors(publicName: string) {
  const { data } = await http.get(`${hostOf(publicName)}/master-option/gl`);
  return rowsOf(data);
}

/** A stored photo, as the service has named it. */
export type TarAttachment = { extension: unknown; filename: unknown };

/** A report as it goes up. What can't be read as a number is null. */
export type TarReport = {
  issue: string;
  failureAnalysis: string;
  recomendationPreventiveAction: string;
  correctionMade: string;
  /** In hours. */
  timeCorrectionMade: number | null;
  /** The supervisor's employee number. */
  supervisorName: string;
  date: string;
  hourMeter: number | null;
  odoMeter: number | null;
  idBreakdown: DataUnitOption['originalId'];
  codeNumber: string;
  mainParts: { partName: string; partNumber: string; qty: number | null; remarkProblem: string }[];
  attachments: TarAttachment[];
};

/** Photos that may have arrived are no report yet: nothing stands in the way of sending them again. */
function withoutDoubt(failure: unknown): never {
  if (!isInDoubt(failure)) throw failure;
  const { message, code, status, data } = failure;
  throw new RequestFailure(message, code, status, data);
}

/** Stores the photos, then the report that `build` makes with them. Both are the same user's, whoever signs in meanwhile. */
export async function createTar(
  publicName: string,
  photos: PickedFile[],
  build: (attachments: TarAttachment[]) => TarReport,
) {
  const { host, headers } = await openReports(publicName);
  const upload = await http
    .post(
      `${host}/reports/upload-attachment`,
      await toMultipart(photos.map((photo): [string, PickedFile] => ['file', photo])),
      { headers: { ...headers, ...asMultipart.headers } },
    )
    .catch(withoutDoubt);
  const { data } = recordOf(upload.data);
  const attachments = recordsOf(Array.isArray(data) ? data : [data]);
  if (attachments.length === 0) throw new Error(INCOMPLETE); // the report would go without its photos
  const report = build(attachments.map(({ extension, filename }) => ({ extension, filename })));
  await http.post(`${host}/reports/create`, report, { headers });
}

/** A report as it is read back, with what its approvers have said. */
export type TarReportDetail = NonNullable<Awaited<ReturnType<typeof getDetailTar>>>;

export async function getDetailTar(publicName: string, id: string | number) {
  const { data } = recordOf(await ask(publicName, path`/${id}`));
  if (!isRecord(data)) return;
  return {
    dataUnit: textsOf(recordIn(data.dataUnit), [
      'idBreakdown',
      'codeNumber',
      'modelUnit',
      'snUnit',
      'brand',
      'engType',
      'engSn',
      'hourMeter',
      'odoMeter',
      'mechanic',
      'nrp',
      'date',
      'problemStatus',
      'problemComponent',
      'problemSubComponent',
    ]),
    approvals: textsOf(recordIn(data.approvals), ['approvedByGl', 'nameGl', 'approvedBySh', 'nameSh']),
    mainParts: recordsOf(data.mainParts).map((part) =>
      textsOf(part, ['partName', 'partNumber', 'qty', 'remarkProblem']),
    ),
    issues: textsOf(recordIn(data.issues), [
      'issue',
      'failureAnalysis',
      'recomendationPreventiveAction',
      'correctionMade',
      'timeCorrectionMade',
      'supervisorName',
    ]),
    attachments: recordsOf(data.attachments).map((file) => textsOf(file, ['fileUrl', 'extension'])),
  };
}
