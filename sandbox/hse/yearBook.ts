import { settings } from '../../src/config/settings.ts';
import { site as sites } from '../../src/config/site.ts';
import { toDay } from '../../src/utils/date.ts';
import { chance, dayNumber } from '../quarn/mineBook.ts';
import type { Site } from '../site.ts';
import {
  acts,
  alertness,
  conditions,
  departmentCodes,
  departmentOf,
  inspections,
  locations,
  outcomes,
} from './lists.ts';

/** A safety report as the figures know it. What its kind doesn't ask for is missing. */
export type CountedReport = { date: string; dept: string; location: string; isClosed: boolean } & Partial<
  Record<'category' | 'condition' | 'result' | 'hazard', string | null>
>;

type Kind = {
  seed: number;
  /** How many a usual site files on a working day. */
  aDay: number;
  /** After how many days half of them are closed. */
  daysToClose?: number;
  categories?: string[];
  conditions?: string[];
  results?: string[];
  hazards?: string[];
};
export type CountedKind = 'tta' | 'kta' | 'coaching' | 'wakeupcall' | 'pkritis' | 'meeting' | 'inspeksi';

const kinds: Record<CountedKind, Kind> = {
  tta: { seed: 1, aDay: 14, daysToClose: 2, categories: acts.map(({ value }) => value) },
  kta: { seed: 2, aDay: 11, daysToClose: 9, categories: conditions.map(({ value }) => value) },
  coaching: { seed: 3, aDay: 3 },
  wakeupcall: {
    seed: 4,
    aDay: 9,
    conditions: alertness.map(({ text }) => text),
    results: outcomes.map(({ text }) => text),
  },
  pkritis: { seed: 5, aDay: 4 },
  meeting: { seed: 6, aDay: 6 },
  inspeksi: {
    seed: 7,
    aDay: 5,
    categories: inspections.map(({ judul }) => judul),
    conditions: ['Memenuhi standar', 'Tidak memenuhi standar'],
    hazards: ['Low', 'Medium', 'High'],
  },
};

/** Sites unlike the others: how much they file beside a usual one, and how long they take to close it. */
const unusual: Record<string, { size?: number; delay?: number }> = { JOM: { size: 0 }, LUR: { delay: 0 } };

/** The first ones come up more often than the last. */
const pick = (names: readonly string[], luck: number) => names[Math.floor(luck ** 2 * names.length)] ?? '';
const locationNames = locations.map(({ nama }) => nama);

/** What a site has filed on a day, by the hour if that is today. */
function filedOn(date: string, site: Site, place: number, kind: CountedKind): CountedReport[] {
  const { seed, aDay, daysToClose = 0, categories, conditions, results, hazards } = kinds[kind];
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
      category: categories && pick(categories, luck(3)),
      isClosed: luck(4) * (age + openDays) >= openDays,
      condition: conditions && pick(conditions, luck(5)),
      result: results && pick(results, luck(6)),
      hazard: hazards && pick(hazards, luck(7)),
    };
  });
}

/** What has been reported in the application. A hazard is an unsafe condition, too. */
export function reportedHere({ safetyReports, hazards, people }: Site, kind: CountedKind): CountedReport[] {
  const reports = safetyReports
    .filter((report) => report.kind === kind)
    .map(({ nrp, row }) => ({
      date: row.tanggal ?? row.created_date ?? row.inspeksi_date ?? '',
      dept: departmentOf(people.find((person) => person.nrp === nrp)?.dept).dept,
      location: row.lokasi ?? row.detail_lokasi ?? '',
      category: row.tta ?? row.tte ?? row.kategori,
      isClosed: row.status === 'Closed',
      condition: row.kondisi,
      result: row.hasil,
    }));
  if (kind !== 'kta') return reports;
  const dangers = hazards.map(({ created_date, dept, lokasi, kategori, status }) => ({
    date: created_date,
    dept: departmentOf(dept).dept,
    location: lokasi,
    category: kategori,
    isClosed: status === 'Closed',
  }));
  return [...reports, ...dangers];
}

/** A site's place in the list of all sites. */
export const placeOf = (domain: string) => sites.findIndex(({ apiUrl }) => apiUrl.publicName === domain);

/**
 * Every report of a kind that the site at a domain has filed from one day to another, day by day: all figures count
 * these. What is reported in the application is among them at the practice site, and where the pages look that show
 * everybody one site's figures: whoever tries them out finds their own report.
 */
export function reportsAt(site: Site, domain: string, kind: CountedKind, start: string, end: string) {
  const place = placeOf(domain);
  const isCountedHere = sites[place]?.name === 'VUK' || domain === settings.safetyFiguresDomain;
  const here = isCountedHere ? reportedHere(site, kind) : [];
  return site
    .daysBetween(start, end)
    .flatMap((day) => [...filedOn(day, site, place, kind), ...here.filter(({ date }) => date === day)]);
}
