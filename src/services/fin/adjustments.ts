import { settings } from '@/config/settings';
import { path } from '@/utils/path';
import { type Reply, rowsOf, textsOf } from '@/utils/reply';
import { toServerOptions } from '@/utils/serverOption';
import { http } from '../http';

const root = settings.accountAdjustmentsRoot;

/** A recorded change of an account's amount, as the head office tells it. */
export type SapAdjustment = ReturnType<typeof toAdjustment>;

const toAdjustment = (row: Reply) =>
  textsOf(row, [
    'userNrp',
    'accountName',
    'adjustment',
    'chartAccount',
    'company',
    'costCenter',
    'dateInput',
    'division',
    'id',
    'originalAmount',
    'period',
    'ref',
    'site',
  ]);

/** Those of some days, both like 2026-03-02. */
export async function getAdjustments(startDate: string, endDate: string) {
  const { data } = await http.get(root + path`/sap-adjustment/get?startDate=${startDate}&endDate=${endDate}`);
  return rowsOf(data).map(toAdjustment);
}

/** Where each list keeps the code and the name of its choices. */
const masterKeys = {
  company: ['id', 'company'],
  division: ['divisionCode', 'divisionName'],
  site: ['code', 'nama'],
} as const;

export type Master = keyof typeof masterKeys;

/** The companies, divisions or sites that an adjustment can be for. */
export async function getMaster(master: Master) {
  const [codeKey, nameKey] = masterKeys[master];
  const { data } = await http.get(`${root}/master/${master}`);
  return toServerOptions(rowsOf(data), codeKey, nameKey);
}

/** An adjustment as it goes up. Its company, site and division are names. */
export type NewAdjustment = {
  company: string;
  site: string;
  division: string;
  chartAccount: string;
  period: string;
  accountName: string;
  originalAmount: string;
  adjustment: string;
  userId: string;
  costCenter: string;
  /** The service spells it so here, and `dateInput` in what it returns. */
  dateInpt: string;
  ref: string;
  /** Of whoever enters it. */
  nrp: string;
};

export const createAdjustment = (adjustment: NewAdjustment) => http.post(`${root}/sap-adjustment/create`, adjustment);
