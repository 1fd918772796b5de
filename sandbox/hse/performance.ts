import { _getTanggal } from '../../src/utils/date.ts';
import { chance } from '../quarn/mineBook.ts';
import type { Site } from '../site.ts';
import { placeOf, reportsAt } from './yearBook.ts';

const accidents = ['lostTimeInjury', 'propertyDamage', 'firstAidInjury', 'medicalTreatmentInjury', 'fireCase'];

/** For a million hours. A month with one accident stays below it. */
const planAfr = 4.75;

/**
 * A month of a site, up to today if it goes on. In any year February lies far above the plan, April has no hours, and of
 * June nothing is known but the reports.
 */
function monthAt(site: Site, domain: string, start: Date) {
  const [year, number] = [start.getFullYear(), start.getMonth()];
  const end = new Date(year, number + 1, 0);
  const period = [_getTanggal(start), _getTanggal(end)] as const;
  const month = start.toLocaleDateString('en', { month: 'long' });
  const known = {
    month,
    year,
    dataAvailable: month !== 'June',
    performance: { planAfr, totalAfr: 0, totalTifr: 0 },
    hazard: {
      ttaReport: reportsAt(site, domain, 'tta', ...period).length,
      ktaReport: reportsAt(site, domain, 'kta', ...period).length,
    },
  };
  if (!known.dataAvailable) return known;

  const place = placeOf(domain);
  const luck = (question: number) => chance(place, year, number, question);
  const days = site.daysBetween(...period).length;
  const soFar = days / end.getDate();

  const workers = month === 'April' ? 0 : Math.round(1200 + 200 * chance(place) + 100 * luck(1));
  const hours = workers * 6 * days;
  const rateOf = (cases: number) => hours && Math.round((cases * 100_000_000) / hours) / 100;

  const usual = 1 + Math.floor(luck(2) * 9); // mostly beyond the last: nothing happens
  const all = month === 'February' ? accidents : accidents.slice(usual, usual + 1);
  const happened = all.slice(0, Math.floor(all.length * soFar));
  const nearMiss = Math.round((3 + 8 * luck(3)) * soFar);
  const counts = accidents.map((kind) => [kind, Number(happened.includes(kind))]);
  return {
    ...known,
    manpower: { regularWorkingHour: workers * 5 * days, extraWorkingHour: workers * days, totalWorkingHour: hours },
    incident: { nearMiss, ...Object.fromEntries(counts), fatality: 0 },
    performance: { planAfr, totalAfr: rateOf(happened.length), totalTifr: rateOf(happened.length + nearMiss) },
  };
}

/** The months of the last two years that a period touches, each as a whole. */
export function monthsAt(site: Site, domain: string, startDate: string, endDate: string) {
  const now = site.now();
  return Array.from({ length: 25 }, (_, place) => new Date(now.getFullYear(), now.getMonth() - 24 + place))
    .filter((month) => {
      const name = _getTanggal(month).slice(0, 7);
      return startDate.slice(0, 7) <= name && name <= endDate.slice(0, 7);
    })
    .map((month) => monthAt(site, domain, month));
}
