import { siteHost } from '@/config/site';
import { path } from '@/utils/path';
import { listOf, numberOf, type Reply, recordOf, textOf, textsOf } from '@/utils/reply';
import { http } from '../http';

/** Months of one year, counted from 1. */
export type KpiSpan = { year: number; startMonth: number; endMonth: number };

export type KpiGoal = ReturnType<typeof toGoal>;
export type KpiSummary = Record<'nrp' | 'name' | 'section', string> & { listSummary: KpiGoal[] };
export type KpiMonth = { month: string; kpi: KpiGoal[] };

const toGoal = (goal: Reply) => ({
  ...textsOf(goal, [
    'id', // begins with the two digits of the goal's place
    'goalName',
    'satuan', // the unit of `plan` and `actual`
  ]),
  plan: numberOf(goal.plan),
  actual: numberOf(goal.actual),
  /** In percent. */
  achievement: numberOf(goal.achievement),
  /** The goal's weight, a fraction of 1. */
  bobot: numberOf(goal.bobot),
  // the limits of the five ratings in percent of achievement; "" where the goal has none
  ...textsOf(goal, ['satu', 'dua', 'tiga', 'empat', 'lima']),
});

const toGoals = (list: unknown) => listOf(list ?? []).map(toGoal);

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
  return { ...textsOf(summary, ['nrp', 'name', 'section']), listSummary: toGoals(summary.listSummary) };
}

/** The same goals month by month. */
export async function getKpiDataMonthly(publicName: string, nrp: string, span: KpiSpan): Promise<KpiMonth[]> {
  const { month } = await ask('dataDetail', publicName, nrp, span);
  return listOf(month).map(({ month, kpi }) => ({ month: textOf(month), kpi: toGoals(kpi) }));
}
