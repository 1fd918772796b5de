import { site as sites } from '../../src/config/site.ts';
import { toDay } from '../../src/utils/date.ts';
import { chance, dayNumber } from '../quarn/mineBook.ts';
import type { Site } from '../site.ts';
import { acts, conditions, departmentCodes, departmentOf, locations } from './lists.ts';

/** A safety report as the figures know it. */
export type CountedReport = { date: string; dept: string; location: string; category: string; isClosed: boolean };

/** How many a usual site files on a working day, and after how many days half of them are closed. */
const kinds = {
  tta: { seed: 1, aDay: 14, daysToClose: 2, categories: acts.map(({ value }) => value) },
  kta: { seed: 2, aDay: 11, daysToClose: 9, categories: conditions.map(({ value }) => value) },
};
export type CountedKind = keyof typeof kinds;

/** Sites unlike the others: how much they file beside a usual one, and how long they take to close it. */
const unusual: Record<string, { size?: number; delay?: number }> = { JOM: { size: 0 }, LUR: { delay: 0 } };

/** The first ones come up more often than the last. */
const pick = (names: readonly string[], luck: number) => names[Math.floor(luck ** 2 * names.length)] ?? '';
const locationNames = locations.map(({ nama }) => nama);

/** What a site has filed on a day, by the hour if that is today. */
function filedOn(date: string, site: Site, place: number, kind: CountedKind): CountedReport[] {
  const { seed, aDay, daysToClose, categories } = kinds[kind];
  const { size = 0.6 + chance(place), delay = 0.5 + chance(place, 1) } = unusual[sites[place]?.name ?? ''] ?? {};
  const day = dayNumber(date);
  const age = dayNumber(site.date()) - day;
  const isSunday = toDay(date).getDay() === 0;
  const pace = (isSunday ? 0.5 : 1) * (0.8 + 0.4 * chance(seed, place, day));
  const soFar = age ? 1 : site.now().getHours() / 24;
  const openDays = daysToClose * delay;
  return Array.from({ length: Math.round(aDay * size * pace * soFar) }, (_, number) => {
    const luck = (question: number) => chance(seed, place, day, number, question);
    return {
      date,
      dept: pick(departmentCodes, luck(1)),
      location: pick(locationNames, luck(2)),
      category: pick(categories, luck(3)),
      isClosed: luck(4) * (age + openDays) >= openDays,
    };
  });
}

/** What has been reported in the application. A hazard is an unsafe condition, too. */
export function reportedHere({ safetyReports, hazards, people }: Site, kind: CountedKind): CountedReport[] {
  const reports = safetyReports
    .filter((report) => report.kind === kind)
    .map(({ nrp, row }) => ({
      date: String(row.tanggal),
      dept: departmentOf(people.find((person) => person.nrp === nrp)?.dept).dept,
      location: String(row.lokasi),
      category: String(row.tta ?? row.tte),
      isClosed: row.status === 'Closed',
    }));
  if (kind === 'tta') return reports;
  const dangers = hazards.map(({ created_date, dept, lokasi, kategori, status }) => ({
    date: created_date,
    dept: departmentOf(dept).dept,
    location: lokasi,
    category: kategori,
    isClosed: status === 'Closed',
  }));
  return [...reports, ...dangers];
}

/**
 * Every report of a kind that the site at a domain has filed from one day to another, day by day: all figures count
 * these. At the practice site what is reported in the application is among them.
 */
export function reportsAt(site: Site, domain: string, kind: CountedKind, start: string, end: string) {
  const place = sites.findIndex(({ apiUrl }) => apiUrl.publicName === domain);
  const here = sites[place]?.name === 'VUK' ? reportedHere(site, kind) : [];
  return site
    .daysBetween(start, end)
    .flatMap((day) => [...filedOn(day, site, place, kind), ...here.filter(({ date }) => date === day)]);
}
