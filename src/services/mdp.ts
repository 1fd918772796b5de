import { settings } from '@/config/settings';
import { failureText } from '@/utils/failure';
import { path } from '@/utils/path';
import { idOf, isRecord, messageOf, type Reply, recordIn, recordsOf, textOf } from '@/utils/reply';
import { createHttpClient } from './http';
import { attachApiLogger } from './networkLogging';

/** Mechanic leveling: the regular check, or the one before the next grade. */
export type AuditType = 'MLC' | 'MLU';

export type HistoryParams = { page?: number; limit?: number };

const { root, clientId } = settings.audits;
const client = createHttpClient({ baseURL: root, timeout: 30_000, headers: { 'x-client-id': clientId } });
attachApiLogger(client, 'mdp');

/** Trimmed; "" for what is missing, also where there is no record at all. */
const textsIn = <Name extends string>(record: unknown, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, textOf(recordIn(record)[name]).trim()])) as Record<Name, string>;

/** Nothing where the auditor has not said. */
const flagOf = (value: unknown) => (typeof value === 'boolean' ? value : undefined);

const toMechanic = (employee: Reply) => ({
  ...textsIn(employee, ['name', 'nik', 'gradeStartDate', 'siteName']),
  currentGrade: textsIn(employee.currentGrade, ['code', 'name']),
  section: textsIn(employee.section, ['name', 'code', 'type']),
});

const toItem = (item: Reply) => ({
  ...textsIn(item, ['workOrder1', 'workOrder2', 'workOrder3', 'notes']),
  id: idOf(item.id),
  passed: flagOf(item.passed),
  competency: textsIn(item.competency, ['name', 'code']),
  unit: textsIn(item.unit, ['name', 'code']),
});

const toAudit = (audit: Reply) => ({
  ...textsIn(audit, ['eligibility', 'rating', 'auditDate', 'scheduledDate', 'semester', 'year', 'auditYear']),
  ...textsIn(audit, ['masaKerjaMonths', 'notes', 'auditorName', 'createdAt', 'updatedAt']),
  id: idOf(audit.id),
  employee: isRecord(audit.employee) ? toMechanic(audit.employee) : undefined,
  auditor: textsIn(audit.auditor, ['name']),
  /** Of the period. As they came: what is missing must not read 0. */
  atrPercentage: audit.atrPercentage,
  tarCount: audit.tarCount,
  darHours: audit.darHours,
  mprAverage: audit.mprAverage,
  jobExperienceCount: audit.jobExperienceCount,
  hasSP: flagOf(audit.hasSP),
  trainingMluPassed: flagOf(audit.trainingMluPassed),
  items: recordsOf(audit.items).map(toItem),
});

/** One audit of one mechanic. A history leaves most of it out. */
export type MdpAudit = ReturnType<typeof toAudit>;
export type MdpAuditItem = ReturnType<typeof toItem>;

/** Only a `success` of false is a refusal. */
async function ask(route: string, refusal: string, params?: HistoryParams) {
  const { data: reply } = await client.get(route, { params });
  if (!isRecord(reply) || reply.success === false) throw new Error(messageOf(reply) || refusal);
  return reply;
}

async function askHistory(route: string, params: HistoryParams = {}) {
  const { data, meta } = await ask(route, 'Gagal memuat data', params);
  const { totalPage } = recordIn(meta);
  return {
    items: recordsOf(data).map(toAudit),
    hasMore: typeof totalPage === 'number' && (params.page ?? 1) < totalPage,
  };
}

async function askDetail(route: string) {
  const { data } = await ask(route, 'Gagal memuat detail audit');
  return isRecord(data) ? toAudit(data) : undefined;
}

export const getMlcHistory = (params?: HistoryParams) => askHistory('/mobile/mlc-history', params);
export const getMluHistory = (params?: HistoryParams) => askHistory('/mobile/mlu-history', params);
export const getMlcAuditDetail = async (id: MdpAudit['id']) => askDetail(path`/mobile/mlc-audits/${id}`);
export const getMluAuditDetail = async (id: MdpAudit['id']) => askDetail(path`/mobile/mlu-audits/${id}`);

export const getAuditHistory = (type: AuditType, params?: HistoryParams) =>
  (type === 'MLC' ? getMlcHistory : getMluHistory)(params);
export const getAuditDetail = (id: MdpAudit['id'], type: AuditType) =>
  (type === 'MLC' ? getMlcAuditDetail : getMluAuditDetail)(id);

/** The service asks for no employee: it knows by itself whose audits it gives. */
export const setMdpUserId = (_nrp?: string) => {};

export const errorMessageFrom = (failure: unknown) => failureText(failure, 'Tidak dapat terhubung ke server');
