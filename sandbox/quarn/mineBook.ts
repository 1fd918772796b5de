import { toDay } from '../../src/utils/date.ts';
import { dateText } from '../attendance/book.ts';
import { type Cause, causeOf, causes } from './causes.ts';

export type MineBook = ReturnType<typeof mineBook>;

export type Loader = {
  cn: string;
  model: string;
  pit: string;
  /** Planned bcm of an hour in which it works throughout. */
  productivity: number;
  /** Helps out, without a plan. */
  isAdditional?: boolean;
  operator?: string;
};

/** What a loader did in one hour: from the minute `stop` on it lost some to one cause, and worked for the rest. */
export type Hour = { time: string; production: number; stop: number; lost: number; cause: Cause };

export const pits = ['Pit Utara', 'Pit Selatan', 'Pit Tengah'];

export const loaders: Loader[] = [
  { cn: 'EX2041', model: 'PC2000-8', pit: 'Pit Utara', productivity: 770, operator: '12345' },
  { cn: 'EX2033', model: 'PC2000-8', pit: 'Pit Utara', productivity: 770 },
  { cn: 'EX2036', model: 'PC2000-8', pit: 'Pit Selatan', productivity: 770 },
  { cn: 'EX2044', model: 'PC2000-8', pit: 'Pit Tengah', productivity: 770 },
  { cn: 'EX1251', model: 'PC1250-8R', pit: 'Pit Utara', productivity: 510 },
  { cn: 'EX1252', model: 'PC1250-8R', pit: 'Pit Selatan', productivity: 510 },
  { cn: 'EX1253', model: 'PC1250-8R', pit: 'Pit Tengah', productivity: 510 },
  { cn: 'EX0851', model: 'PC850-8R1', pit: 'Pit Tengah', productivity: 320 },
  { cn: 'EX6021', model: '6020B', pit: 'Pit Selatan', productivity: 780 },
  { cn: 'EX6022', model: '6020B', pit: 'Pit Tengah', productivity: 780 },
  { cn: 'EX3951', model: 'CAT395', pit: 'Pit Utara', productivity: 470 },
  { cn: 'EX0501', model: 'PC500LC-10R', pit: 'Pit Selatan', productivity: 210, isAdditional: true },
];

/** Excavators that do other work than loading overburden, each with its usual activity. */
const helpers = [
  ['EX0502', 'PC500LC-10R', 'CG01'],
  ['EX0401', 'PC400LCSE-8', 'CG12'],
  ['EX0301', 'PC300-8MO', 'OB11'],
  ['EX0302', 'PC300-8MO', 'HR11'],
  ['EX0211', 'PC210-10MO', 'OB06'],
  ['EX0201', 'PC200-8MO', null],
] as const;

/** Not among the causes of idle hours. */
const repair: Cause = { id: -1, code: 'BD', label: 'Breakdown', plan: 144 };

const DAY = 24 * 60;
const plannedIdle = sumOf(causes, ({ plan }) => plan);
const plannedWork = DAY - repair.plan - plannedIdle;

/** The bcm planned for each hour of the day alike. */
export const hourlyPlan = ({ productivity, isAdditional }: Loader) =>
  isAdditional ? 0 : Math.round((productivity * plannedWork) / DAY);

/** From 0 up to 1, and always the same for the same numbers. */
export function chance(...seed: number[]) {
  let mix = 0;
  for (const number of seed) {
    mix = Math.imul(mix ^ (number + 1), 0x85ebca6b);
    mix = Math.imul(mix ^ (mix >>> 13), 0xc2b2ae35);
    mix ^= mix >>> 16;
  }
  return (mix >>> 0) / 2 ** 32;
}

/** The hour on the clock, as 06, in which an hour of the mine's day begins. */
export const clockHour = (hour: number) => String((6 + hour) % 24).padStart(2, '0');

export const unitNumber = (cn: string) => Number(cn.slice(2));
export const dayNumber = (date: string) => Date.parse(date) / 86_400_000;

const rain = causeOf('Rain');
const slippery = causeOf('Slippery');
const shiftChange = causeOf('P5M & Ganti Shift');
const meal = causeOf('Istirahat & Makan');
const delays = causes.filter(({ id, plan }) => id > meal.id && plan > 0);

/** Minutes, in tenths of an hour. Every night it rains in one pit, and another one has a good day. */
function lossOf({ cn, pit }: Loader, day: number, hour: number): [lost: number, cause: Cause] {
  const unit = unitNumber(cn);
  const sinceRain = hour - 13;
  if (pit === pits[day % 3] && sinceRain >= 0 && sinceRain < 7) return sinceRain < 5 ? [60, rain] : [36, slippery];

  const sinceBreakdown = hour - Math.floor(chance(unit, day) * 30);
  if (sinceBreakdown >= 0 && sinceBreakdown < 1 + chance(day, unit) * 4) return [60, repair];

  if (hour % 12 === 0) return [24, shiftChange];
  if (hour % 12 === 6) return [54, meal];
  const delay = delays[Math.floor(chance(hour, unit, day) * delays.length)] ?? meal;
  return [6 * Math.floor(chance(unit, day, hour) * (isGoodDay(pit, day) ? 3 : 5)), delay];
}

const isGoodDay = (pit: string, day: number) => pit === pits[(day + 1) % 3];

function hourOf(loader: Loader, day: number, hour: number): Hour {
  const unit = unitNumber(loader.cn);
  const [lost, cause] = lossOf(loader, day, hour);
  const pace = 0.92 + 0.1 * chance(day, hour, unit) + (isGoodDay(loader.pit, day) ? 0.03 : 0);
  return {
    time: `${clockHour(hour)}.00`,
    production: Math.round((loader.productivity * pace * (60 - lost)) / 60),
    stop: hour % 12 ? Math.floor(chance(hour, day, unit) * (61 - lost)) : 0,
    lost,
    cause,
  };
}

/** A loader's hours of a day, also those to come. */
export const wholeDay = (loader: Loader, date: string) =>
  Array.from({ length: 24 }, (_, hour) => hourOf(loader, dayNumber(date), hour));

/** To two decimals. */
export function sumOf<T>(list: readonly T[], figure: (item: T) => number) {
  const sum = list.reduce((sum, item) => sum + figure(item), 0);
  return Math.round(sum * 100) / 100;
}

const toHours = (minutes: number) => Math.round(minutes / 0.6) / 100;

/**
 * What the mine's loaders do, hour by hour: every report of production is a sum over it. A day begins with its first
 * shift, at six, and ends with the night. An hour has its figures as soon as it has begun.
 */
export function mineBook(now: () => Date) {
  /** By day and unit. */
  const changedActivities = new Map<string, string>();

  /** The days from one to another that have come, and no more than a year of them: decades would take minutes. */
  function daysBetween(start: string, end: string) {
    const last = [end, dateText(now())].sort()[0] ?? end;
    const first = [start, dateText(toDay(last), -365)].sort()[1] ?? start;
    const days: string[] = [];
    for (let day = first; day <= last; day = dateText(toDay(day), 1)) days.push(day);
    return days;
  }

  /** The day that goes on: before six in the morning it is still yesterday. */
  const mineDay = () => dateText(new Date(now().getTime() - 6 * 3_600_000));

  /** How many hours of a day have begun. */
  function hoursSoFar(date: string) {
    const clock = Math.floor((now().getTime() - toDay(date).getTime()) / 3_600_000);
    return Math.min(Math.max(clock - 5, 0), 24);
  }

  const hoursOf = (loader: Loader, date: string) => wholeDay(loader, date).slice(0, hoursSoFar(date));

  /** A loader's hours and bcm over some days, as the reports name them, and the minutes that each cause took. */
  function workOf(loader: Loader, days: string[]) {
    const hours = days.flatMap((date) => hoursOf(loader, date));
    const lost = new Map<Cause, number>();
    for (const hour of hours) lost.set(hour.cause, (lost.get(hour.cause) ?? 0) + hour.lost);
    const idle = causes.map((cause) => lost.get(cause) ?? 0);
    const idleMinutes = sumOf(idle, (minutes) => minutes);
    const downtime = lost.get(repair) ?? 0;
    const worked = hours.length * 60 - downtime - idleMinutes;
    const planned = (minutesADay: number) => toHours((minutesADay * hours.length) / 24);
    return {
      idle,
      figures: {
        loader: loader.cn,
        mohh: hours.length,
        downtime: toHours(downtime),
        downtime_plan: planned(repair.plan),
        ewh_plan: planned(plannedWork),
        wh: toHours(worked),
        hm_opr: toHours(worked * 0.97), // the meter stands still at short stops
        idledelay: toHours(idleMinutes),
        idledelay_plan: planned(plannedIdle),
        production: sumOf(hours, ({ production }) => production),
        production_plan: hours.length * hourlyPlan(loader),
      },
    };
  }

  /** Every excavator with the code of what it does on a day. */
  const activitiesOn = (date: string) =>
    [...loaders.map(({ cn, model }) => [cn, model, 'OB01'] as const), ...helpers].map(([cn, model, usual]) => ({
      cn,
      model,
      abc_id: changedActivities.get(`${date} ${cn}`) ?? usual,
    }));

  function changeActivity(date: string, cn: string, code: string) {
    const isKnown = activitiesOn(date).some((unit) => unit.cn === cn);
    if (isKnown) changedActivities.set(`${date} ${cn}`, code);
    return isKnown;
  }

  return { daysBetween, mineDay, hoursSoFar, hoursOf, workOf, activitiesOn, changeActivity };
}
