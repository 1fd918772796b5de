import { dayBefore } from '../../src/utils/date.ts';
import { haulsOn } from './haulBook.ts';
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

/** Classes of a load's tons, with the share that the truck's maker and the company want in each. */
const payloadClasses = {
  '< 75': [0, 0],
  '75 - 80': [1, 0],
  '80 - 85': [3, 0],
  '85 - 90': [8, 2],
  '90 - 95': [16, 6],
  '95 - 100': [24, 18],
  '100 - 105': [24, 34],
  '105 - 110': [15, 28],
  '110 - 115': [7, 10],
  '115 - 120': [2, 2],
  '> 120': [0, 0],
};
const classOf = (tons: number) => Math.min(Math.max(Math.floor(tons / 5) - 14, 0), 10);

/** What else the trucks' devices measure, with its usual value and how far the days swing around it. */
const measures = { speed: [21.4, 5], 'empty-stop': [1.9, 1.6], 'loading-time': [3.1, 1.2] } as const;
export type Measure = keyof typeof measures | 'payloads';

/** The devices' day begins at midnight, in the midst of the night shift. */
function loadsByClock(book: MineBook, date: string) {
  const night = haulsOn(book, dayBefore(date)).filter(({ hour }) => hour >= 18);
  const hauls = [...night, ...haulsOn(book, date).filter(({ hour }) => hour < 18)];
  const classes = Object.keys(payloadClasses).map(() => 0);
  for (const { tons } of hauls) classes[classOf(tons)] = (classes[classOf(tons)] ?? 0) + 1;
  return { date, classes, payload: sumOf(hauls, ({ tons }) => tons / hauls.length) };
}

export function deviceReport(book: MineBook, measure: Measure, start: string, end: string) {
  const days = book.daysBetween(start, end).map((date) => loadsByClock(book, date));
  const range = Object.entries(payloadClasses).map(([label, [komatsu, tarvo]], place) => ({
    label,
    cycle: sumOf(days, ({ classes }) => classes[place] ?? 0),
    komatsu,
    tarvo,
  }));
  const trend = days.map(({ date, payload }) => {
    const [usual, swing] = measure === 'payloads' ? [payload, 0] : measures[measure];
    const value = usual + swing * (chance(dayNumber(date), usual) - 0.5);
    return { label: date.slice(8), payload: value.toFixed(2) };
  });
  return {
    total: sumOf(range, ({ cycle }) => cycle),
    average: sumOf(trend, ({ payload }) => Number(payload) / trend.length),
    range: { data: range },
    trend: { data: trend },
  };
}
