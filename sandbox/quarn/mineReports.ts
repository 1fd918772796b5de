import { dayBefore } from '../../src/utils/date.ts';
import { chance, dayNumber, hourlyPlan, loaders, type MineBook, sumOf } from './mineBook.ts';

/** The whole fleet in the hours of one shift, which is 1 or 2. Days that haven't come have no report. */
export function fleetHours(book: MineBook, date: string, shift: number) {
  if (!book.daysBetween(date, date).length) return [];
  const hours = loaders.map((loader) => book.hoursOf(loader, date).slice(12 * (shift - 1), 12 * shift));
  const data = (hours[0] ?? []).map(({ time }, place) => ({
    label: time,
    actual: sumOf(hours, (ofLoader) => ofLoader[place]?.production ?? 0),
  }));
  return [{ planProduksi: 12 * sumOf(loaders, hourlyPlan), data }];
}

export const loaderHours = (book: MineBook, date: string) =>
  loaders.map((loader) => ({
    cn: loader.cn,
    model: loader.model,
    data: book.hoursOf(loader, date).map(({ time, production }) => ({ time, prod: production })),
  }));

/** An operator's shift with his own loader. */
export function operatorHours(book: MineBook, date: string, nrp: string) {
  const loader = loaders.find(({ operator }) => operator === nrp);
  if (!loader) return [];
  const model = loader.model.replace(/^PC/, 'PC-'); // as this report alone writes it
  const shift = book.hoursOf(loader, date).slice(0, 12);
  return shift.map(({ time, production }) => ({ time, plan: hourlyPlan(loader), prod: production, model }));
}

/** The other equipment, with the usual shares of its hours in which it is down, and of the rest in which it runs. */
const otherModels = [
  ['HAULER', 'HD785-7', 48, 0.08, 0.66],
  ['HAULER', 'CAT777E', 16, 0.13, 0.61],
  ['SUPPORT', 'D375A-6', 12, 0.09, 0.59],
  ['SUPPORT', 'GD825A-2', 6, 0.06, 0.52],
  ['DRILL', 'D245S', 5, 0.12, 0.6],
  ['DRILL', 'DM45', 2, 0.07, 0.63],
  ['PUMP', 'MF420EX', 7, 0.04, 0.71],
  ['PUMP', 'DND200', 3, 0.16, 0.48],
] as const;

/** Hours of every model of equipment. Some miss their targets. */
export function hoursByModel(book: MineBook, start: string, end: string) {
  const days = book.daysBetween(start, end);
  const loaderRows = [...new Set(loaders.map(({ model }) => model))].map((model) => {
    const works = loaders.filter((loader) => loader.model === model).map((loader) => book.workOf(loader, days).figures);
    return {
      type: 'LOADER',
      model,
      total_unit: works.length,
      mohh: sumOf(works, ({ mohh }) => mohh),
      hm_opr: sumOf(works, ({ hm_opr }) => hm_opr),
      dt_all: sumOf(works, ({ downtime }) => downtime),
    };
  });
  const hours = sumOf(days, book.hoursSoFar);
  const otherRows = otherModels.map(([type, model, total_unit, down, use]) => {
    const mohh = total_unit * hours;
    return { type, model, total_unit, mohh, hm_opr: mohh * (1 - down) * use, dt_all: mohh * down };
  });
  return [...loaderRows, ...otherRows];
}

/** Tons of a truck's load, with the share of the cycles in each class. */
const payloadClasses = {
  '< 75': 0,
  '75 - 80': 0.01,
  '80 - 85': 0.01,
  '85 - 90': 0.04,
  '90 - 95': 0.09,
  '95 - 100': 0.2,
  '100 - 105': 0.31,
  '105 - 110': 0.24,
  '110 - 115': 0.08,
  '115 - 120': 0.02,
  '> 120': 0,
};

/** What the trucks' devices measure, with its usual value and how far the days swing around it. */
const measures = { payloads: [103.5, 8], speed: [21.4, 5], 'empty-stop': [1.9, 1.6] } as const;
export type Measure = keyof typeof measures;

/** The devices' day begins at midnight, in the midst of the night shift. */
const bcmByClock = (book: MineBook, date: string) =>
  sumOf(loaders, (loader) => {
    const hours = [...book.hoursOf(loader, dayBefore(date)).slice(18), ...book.hoursOf(loader, date).slice(0, 18)];
    return sumOf(hours, ({ production }) => production);
  });

export function deviceReport(book: MineBook, measure: Measure, start: string, end: string) {
  const days = book.daysBetween(start, end);
  const cycles = sumOf(days, (date) => bcmByClock(book, date)) / 42; // bcm of a truck's load
  const range = Object.entries(payloadClasses).map(([label, share]) => ({ label, cycle: Math.round(cycles * share) }));
  const [usual, swing] = measures[measure];
  const values = days.map((date) => usual + swing * (chance(dayNumber(date), usual) - 0.5));
  return {
    total: sumOf(range, ({ cycle }) => cycle),
    average: sumOf(values, (value) => value / values.length),
    ...(measure === 'payloads' && { range: { data: range } }),
    trend: { data: values.map((value) => ({ payload: value.toFixed(2) })) },
  };
}
