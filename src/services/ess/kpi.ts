import { siteHost } from '@/config/site';
import { path } from '@/utils/path';
import { listOf, type Reply, recordOf, textOf } from '@/utils/reply';
import { http } from '../http';

/** Months of one year, counted from 1. */
export type KpiSpan = { year: number; startMonth: number; endMonth: number };

export type KpiGoal = {
  /** Begins with the two digits of the goal's place. */
  id: string;
  goalName: string;
  plan: number;
  actual: number;
  /** The unit of both. */
  satuan: string;
  /** In percent. */
  achievement: number;
  /** The goal's weight, a fraction of 1. */
  bobot: number;
  /** The limits of the five ratings in percent of achievement; "" where the goal has none. */
  satu: string;
  dua: string;
  tiga: string;
  empat: string;
  lima: string;
};

export type KpiSummary = { nrp: string; name: string; section: string; listSummary: KpiGoal[] };
export type KpiMonth = { month: string; kpi: KpiGoal[] };

const numberOf = (value: unknown) => Number(textOf(value)) || 0;

const toGoals = (list: unknown) =>
  listOf(list ?? []).map(
    ({ id, goalName, plan, actual, satuan, achievement, bobot, satu, dua, tiga, empat, lima }): KpiGoal => ({
      id: textOf(id),
      goalName: textOf(goalName),
      plan: numberOf(plan),
      actual: numberOf(actual),
      satuan: textOf(satuan),
      achievement: numberOf(achievement),
      bobot: numberOf(bobot),
      satu: textOf(satu),
      dua: textOf(dua),
      tiga: textOf(tiga),
      empat: textOf(empat),
      lima: textOf(lima),
    }),
  );

/** Asks the KPI service of the site with the given public domain. */
async function ask(operation: string, publicName: string, nrp: string, span: KpiSpan): Promise<Reply> {
  const { year, startMonth, endMonth } = span;
  const query = path`?nrp=${nrp}&year=${year}&startMonth=${startMonth}&endMonth=${endMonth}`;
  const url = `${siteHost('kpi', publicName)}/api/personal/${operation}${query}`;
  const reply = await http.get(url, { timeout: 10_000 });
  return recordOf(recordOf(reply.data).data);
}

/** An employee's goals over the whole span. */
export async function getKpiData(publicName: string, nrp: string, span: KpiSpan): Promise<KpiSummary> {
  const summary = await ask('detailSummary', publicName, nrp, span);
  return {
    nrp: textOf(summary.nrp),
    name: textOf(summary.name),
    section: textOf(summary.section),
    listSummary: toGoals(summary.listSummary),
  };
}

/** The same goals month by month. */
export async function getKpiDataMonthly(publicName: string, nrp: string, span: KpiSpan): Promise<KpiMonth[]> {
  const { month } = await ask('dataDetail', publicName, nrp, span);
  return listOf(month).map(({ month, kpi }) => ({ month: textOf(month), kpi: toGoals(kpi) }));
}
