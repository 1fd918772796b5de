import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import { namaBulan } from '../../src/utils/date.ts';
import type { Site } from '../site.ts';

type Goal = {
  goalName: string;
  satuan: string;
  /** Of one month. */
  plan: number;
  bobot: number;
  /** A share: several months have its mean, not its sum. */
  isShare?: true;
};

const goals: Goal[] = [
  { goalName: 'Produksi overburden', satuan: 'BCM', plan: 1_250_000, bobot: 0.3 },
  { goalName: 'Physical availability unit', satuan: 'Percent', plan: 90, bobot: 0.2, isShare: true },
  { goalName: 'Pencapaian program keselamatan', satuan: 'Percent', plan: 85, bobot: 0.2, isShare: true },
  { goalName: 'Penutupan temuan hazard tepat waktu', satuan: 'Temuan', plan: 24, bobot: 0.125 },
  { goalName: 'Coaching dan pelatihan tim', satuan: 'Jam', plan: 16, bobot: 0.1 },
  { goalName: 'Ide perbaikan berkelanjutan', satuan: 'satuan', plan: 2, bobot: 0.075 },
];

const limits = { satu: 0, dua: 80, tiga: '92.5', empat: 100, lima: '107' };

/** What has been reached of the plan in each month. Everybody's year and every goal begin elsewhere in it. */
const course = [0.97, 1.02, 0.88, 1.05, 0.94, 1.09, 0.76, 1.01, 0.91, 1.1, 0.99, 1.04];

const sections: Record<string, string> = {
  PRD: 'Pit Operation',
  PLT: 'Plant Maintenance',
  ENG: 'Mine Planning',
  HCGS: 'Personnel Administration',
};

/** The goals of somebody over some months, of which the first is 0. */
const goalsOf = (nrp: string, months: number[]) =>
  goals.map(({ isShare, ...goal }, place) => {
    const reached = months.map((month) => goal.plan * (course[(month + 5 * place + Number(nrp)) % 12] ?? 1));
    const count = isShare ? 1 : months.length;
    const plan = goal.plan * count;
    const actual = (reached.reduce((sum, each) => sum + each, 0) / months.length) * count;
    const id = `${String(place + 1).padStart(2, '0')}-${nrp}`;
    return { id, ...goal, plan, actual, achievement: (100 * actual) / plan, ...limits };
  });

/** Each site's scorecards. A month has its figures once it has begun. */
export function kpiService({ people, now }: Site) {
  const host = `/https/:host{${settings.siteHostLabels.kpi}\\..+}/api/personal`;
  const read = (query: Record<string, string | undefined>) => {
    const [year, start, end] = [Number(query.year), Number(query.startMonth), Number(query.endMonth)];
    const months = namaBulan.map((_, month) => month).slice(start - 1, end);
    const person = people.find(({ nrp }) => nrp === query.nrp);
    return { year, person, months: months.filter((month) => new Date(year, month) <= now()) };
  };
  return new Hono()
    .get(`${host}/detailSummary`, (c) => {
      const { person, months } = read(c.req.query());
      if (!person) return c.json({ message: 'Karyawan tidak ditemukan' }, 404);
      const { nrp, nama, dept } = person;
      const listSummary = months.length ? goalsOf(nrp, months) : [];
      return c.json({ data: { nrp, name: nama, section: sections[dept ?? ''], listSummary } });
    })
    .get(`${host}/dataDetail`, (c) => {
      const { year, person, months } = read(c.req.query());
      if (!person) return c.json({ message: 'Karyawan tidak ditemukan' }, 404);
      // The service lists each month's goals backwards.
      const month = months.map((month) => ({
        month: `${namaBulan[month]} ${year}`,
        kpi: goalsOf(person.nrp, [month]).reverse(),
      }));
      return c.json({ data: { month } });
    });
}
