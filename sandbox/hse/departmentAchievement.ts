import { Hono } from 'hono';
import type { Site } from '../site.ts';
import { reportedHere } from './yearBook.ts';

/** What each department plans and does on an average day. */
const activities = [
  ['PRO', 42, 40.7],
  ['PLT', 40, 38.2],
  ['FLO', 8, 11],
  ['ENG', 12, 10.4],
  ['HCG', 9, 7],
  ['SHE', 15, 16.8],
  ['TVK', 3, 3],
  ['MNG', 4, 2],
  ['ICT', 0, 0.4],
] as const;

/** How far the departments have carried out the safety activities that they planned. Sums come as texts. */
export const departmentAchievementApi = (site: Site) =>
  new Hono().get('/sapAchDept/:begin/:end', (c) => {
    const days = site.daysBetween(c.req.param('begin'), c.req.param('end'));
    const reports = [...reportedHere(site, 'tta'), ...reportedHere(site, 'kta')];
    return c.json({
      achievement: activities.map(([dept, planned, done]) => {
        const reported = reports.filter((report) => report.dept === dept && days.includes(report.date)).length;
        const actual = Math.round(done * days.length) + reported;
        const plan = planned * days.length;
        return { dept, ach: (plan && (actual / plan) * 100).toFixed(2), actual: String(actual), plan };
      }),
    });
  });
