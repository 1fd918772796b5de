import { groupLeaders } from '../operation/preUseCheck.ts';
import { causeOf } from './causes.ts';
import { carriesDevice, firmwareOf } from './devices.ts';
import { type Haul, haulsOn, timeText, trucks } from './haulBook.ts';
import { chance, clockHour, type Hour, loaders, type MineBook, sumOf, unitNumber } from './mineBook.ts';

/** The hauls of a truck or a loader in the hours that have begun. */
const byHour = (book: MineBook, date: string, hauls: Haul[] = []) =>
  Array.from({ length: book.hoursSoFar(date) }, (_, hour) => ({
    clock: clockHour(hour),
    hauls: hauls.filter((haul) => haul.hour === hour),
  }));

/** As a truck's device reports it: now and then it misses the departure or the dumping, and some often do. */
function detailOf(date: string, { truck, frontOut, dumping, tons }: Haul) {
  const unit = unitNumber(truck);
  const missed = unit % 16 === 5 ? 0.25 : 0.02;
  const luck = chance(frontOut, unit);
  return {
    frontOutTime: luck < missed ? null : timeText(date, frontOut),
    dumpingTime: luck > 1 - missed ? null : timeText(date, dumping),
    payload: tons,
  };
}

/** The trucks that have hauled on a day, each with its hauls. */
function haulingTrucks(book: MineBook, date: string) {
  const hauls = Map.groupBy(haulsOn(book, date), ({ truck }) => truck);
  return trucks.flatMap((truck) => {
    const ofTruck = hauls.get(truck.cn);
    return ofTruck ? [{ ...truck, hauls: ofTruck }] : [];
  });
}

export const truckCycles = (book: MineBook, date: string) =>
  haulingTrucks(book, date).map(({ cn, hauls }) => ({
    name: cn,
    timeData: byHour(book, date, hauls).map(({ clock, hauls }) => ({
      hour: clock,
      cycle: hauls.length,
      detail: hauls.map((haul) => detailOf(date, haul)),
    })),
  }));

export function loaderCycles(book: MineBook, date: string) {
  const hauls = Map.groupBy(haulsOn(book, date), ({ loader }) => loader);
  return loaders.map((loader) => ({
    cn: carriesDevice(loader.cn) ? loader.cn : 'Unknown Loader', // the trucks' devices know it by its own
    data: byHour(book, date, hauls.get(loader.cn)).map(({ clock, hauls }) => ({
      jam: `${clock}:00`,
      cycle: hauls.length,
      payload: sumOf(hauls, ({ tons }) => tons / hauls.length),
      cycleDetails: hauls.map((haul) => detailOf(date, haul)),
    })),
  }));
}

const otherStops = new Map([
  [causeOf('P5M & Ganti Shift'), 'SHIFT CHANGE'],
  [causeOf('Prepare Front'), 'NON OB'],
]);

function statusOf({ cause }: Hour) {
  if (cause.code === 'BD') return 'DOWN';
  return otherStops.get(cause) ?? (cause.code.startsWith('I') ? 'IDLE' : 'DELAY');
}

/** How many trucks a loader has before it in each minute of a mine's day. */
function trucksByMinute(hauls: Haul[]) {
  const counts = Array.from({ length: 24 * 60 }, () => 0);
  for (const { arrival, frontOut } of hauls)
    for (let minute = Math.ceil(arrival / 60); minute * 60 < frontOut; minute++)
      counts[minute - 360] = (counts[minute - 360] ?? 0) + 1;
  return counts;
}

/** The trucks in bound to the loaders of a pit, or to all, in the hours of one shift, which is 1 or 2. */
export function trucksInBound(book: MineBook, date: string, shift: number, pit?: string) {
  const hauls = Map.groupBy(haulsOn(book, date), ({ loader }) => loader);
  return loaders.flatMap((loader, place) => {
    if (!carriesDevice(loader.cn) || (pit && loader.pit !== pit)) return [];
    const counts = trucksByMinute(hauls.get(loader.cn) ?? []);
    const hours = book.hoursOf(loader, date).map((hour, place) => ({
      hour: hour.time,
      status: hour.lost === 60 ? statusOf(hour) : 'WORK',
      rawData: counts.slice(60 * place, 60 * place + 60).map((in_bound, minute) => {
        const isStopped = minute >= hour.stop && minute < hour.stop + hour.lost;
        return { in_bound, status: isStopped ? statusOf(hour) : 'READY' };
      }),
    }));
    const pengawas = groupLeaders[place % groupLeaders.length]?.nama;
    return [{ name: loader.cn, region: loader.pit, pengawas, data: hours.slice(12 * (shift - 1), 12 * shift) }];
  });
}

/** The cycles of each truck as its device has counted them, and as the checkers at the disposals have. */
export const comparedCycles = (book: MineBook, date: string) =>
  haulingTrucks(book, date).map(({ cn, model, hauls }) => {
    const toCycle = ({ frontOut, tons }: Haul) => ({ dateTime: timeText(date, frontOut), payload: tons });
    const checked = hauls.flatMap((haul) => {
      const luck = chance(unitNumber(cn), haul.frontOut);
      if (luck < 0.03) return []; // missed
      const noted = { ...haul, frontOut: haul.frontOut + Math.round(90 * luck), tons: Math.round(haul.tons / 5) * 5 };
      return luck > 0.99 ? [noted, { ...noted, frontOut: noted.frontOut + 400 }] : [noted]; // some twice
    });
    return {
      model,
      cn,
      firm: firmwareOf(cn),
      data: [
        { nama: 'DRAVIK', data: hauls.map(toCycle) },
        { nama: 'CHECKER', data: checked.map(toCycle) },
      ],
    };
  });
