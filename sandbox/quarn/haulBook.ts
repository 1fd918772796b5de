import { toDay } from '../../src/utils/date.ts';
import { dateText } from '../attendance/book.ts';
import { newUnits } from '../operation/book.ts';
import { chance, dayNumber, type Loader, loaders, type MineBook, unitNumber, wholeDay } from './mineBook.ts';

/** One load on its way. Its times are whole seconds since the midnight with which the day's date begins. */
export type Haul = {
  loader: string;
  truck: string;
  /** In which hour of the mine's day it was loaded. */
  hour: number;
  /** When the truck came to the loader, left it, and dumped. */
  arrival: number;
  frontOut: number;
  dumping: number;
  tons: number;
};

/** The trucks of the site, their models as the devices write them. */
export const trucks = newUnits()
  .filter(({ cn }) => cn.startsWith('DT'))
  .map(({ cn, model }) => ({ cn, model: model.replace(' ', '') }));

/** The bcm that a truck holds. */
const TRUCKLOAD = 42;

/**
 * The trucks that drive for each loader on a day: as many as it keeps busy, but for some large ones that have got one too
 * many or too few. Some trucks are left over.
 */
export function crewsOn(date: string) {
  const day = dayNumber(date);
  let next = day * 11;
  return loaders.map(({ productivity }, place) => {
    const mistake = productivity > 400 ? ([1, -1][(place + day) % 4] ?? 0) : 0;
    const size = Math.round(productivity / 130) + mistake;
    return Array.from({ length: size }, () => trucks[next++ % trucks.length]?.cn ?? '');
  });
}

/** When a loader has filled a truck: each time it has dug another truckload. */
function loadsOf(loader: Loader, date: string) {
  let dug = 0;
  return wholeDay(loader, date).flatMap(({ production, stop, lost }, hour) => {
    const before = dug;
    dug += production;
    const first = Math.floor(before / TRUCKLOAD) + 1;
    return Array.from({ length: Math.floor(dug / TRUCKLOAD) - first + 1 }, (_, place) => {
      const load = first + place - 0.05 - 0.4 * chance(first + place, unitNumber(loader.cn), hour); // some go faster
      const worked = Math.max((load * TRUCKLOAD - before) / production, 0) * (60 - lost);
      return { hour, time: 3600 * (6 + hour) + Math.round(60 * (worked < stop ? worked : worked + lost)) };
    });
  });
}

/** A loader's trucks take turns. Where the way is long for them the loader waits; where it is short they queue. */
function haulsOf(loader: Loader, crew: string[], date: string): Haul[] {
  const day = dayNumber(date);
  const unit = unitNumber(loader.cn);
  const loading = Math.round(108_000 / loader.productivity);
  const wayThereAndBack = (hour: number) => Math.round(60 * (14 + 10 * chance(hour, unit, day)));
  const loads = loadsOf(loader, date);
  return loads.map(({ hour, time }, place) => {
    const last = loads[place - crew.length];
    const next = loads[place + crew.length];
    const back = last ? last.time + wayThereAndBack(last.hour) : time - 2 * loading;
    const noise = chance(place, unit, day) + chance(day, place, unit) + chance(unit, day, place) - 1.5;
    return {
      loader: loader.cn,
      truck: crew[place % crew.length] ?? '',
      hour,
      arrival: Math.max(Math.min(back, time - loading), time - 720), // after a long stop they come from the parking
      frontOut: time,
      dumping: time + Math.floor(Math.min(wayThereAndBack(hour), next ? next.time - time - loading : 900) / 2),
      tons: Math.round(1035 + 80 * (chance(day) - 0.5) + 130 * noise) / 10,
    };
  });
}

const two = (n: number) => String(n).padStart(2, '0');

/** 2026-03-02 00:07:30, for seconds since the midnight of a date. */
export function timeText(date: string, seconds: number) {
  const hours = Math.floor(seconds / 3600);
  const day = hours < 24 ? date : dateText(toDay(date), 1);
  return `${day} ${two(hours % 24)}:${two(Math.floor(seconds / 60) % 60)}:${two(seconds % 60)}`;
}

/** Whole days. What a day brings is always the same, so it is reckoned once. */
const days = new Map<string, Haul[]>();

function haulsOfDay(date: string) {
  const known = days.get(date);
  if (known) return known;
  const crews = crewsOn(date);
  const hauls = loaders.flatMap((loader, place) => haulsOf(loader, crews[place] ?? [], date));
  days.set(date, hauls);
  return hauls;
}

/** What the trucks have hauled so far on a day of the mine. All reports of trips, payloads and queues are made of it. */
export function haulsOn(book: MineBook, date: string) {
  const hours = book.hoursSoFar(date);
  return haulsOfDay(date).filter(({ hour }) => hour < hours);
}
