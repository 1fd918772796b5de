import { site as sites } from '../../src/config/site.ts';
import type { Site } from '../site.ts';
import { chance, unitNumber } from './mineBook.ts';
import { readinessOf, unitsNow } from './unitBoards.ts';

/** By type of unit: the share that carries a device, and the module as its services write it, now so and now so. */
const modules: Record<string, [share: number, ...names: string[]]> = {
  EX: [1, 'Dravik-Pro', 'DRAVIK PRO'],
  HD: [0.95, 'Dravik-Pro', 'DRAVIK PRO'],
  DT: [1, 'dravik lite 2', 'Dravik-Lite'],
  GD: [0.6, 'Dravik Auxiliary'],
  DZ: [0.5, ' Dravik Auxiliary'],
  DM: [0.4, 'Dravik Auxiliary'],
  TL: [0.3, ''],
  LM: [0.8, 'Dumping Limiter'],
};

/** Small excavators, which help out, have none. */
export const carriesDevice = (cn: string) =>
  !/^EX0[0-7]/.test(cn) && chance(unitNumber(cn), 3) < (modules[cn.slice(0, 2)]?.[0] ?? 0);

export const firmwareOf = (cn: string) => ['4.2.1', '4.2.1', '4.2.0', '3.9.12'][unitNumber(cn) % 4] ?? '';

/** The fleet of a usual site: the type, the number of the first, and how many there are. */
const fleet = [
  ['EX', 1201, 11],
  ['EX', 301, 3],
  ['HD', 7801, 34],
  ['DT', 401, 14],
  ['DZ', 1551, 9],
  ['GD', 1601, 5],
  ['DM', 451, 3],
  ['TL', 11, 6],
  ['LM', 21, 5],
] as const;

/** How large the fleets of some sites are beside it. */
const sizes: Record<string, number> = { JOM: 0, LOV: 1, KORB: 3.2 };

function unitsAt(place: number) {
  const size = sizes[sites[place]?.name ?? ''] ?? 0.3 + chance(place);
  return fleet.flatMap(([type, first, count]) =>
    Array.from({ length: Math.round(count * size) }, (_, number) => {
      const cn = type + String(first + number).padStart(4, '0');
      return { cn, status: chance(place, first, number) < 0.07 ? 'Breakdown' : 'Ready' };
    }),
  );
}

/** For how many minutes devices have been silent. Some have never been heard. */
const silences = [4, 26, 95, 260, 410, 1_150, 4_400, 13_000, Number.POSITIVE_INFINITY];

/** What the devices of each site report. At `ownDomain` stands the fleet whose units operators start. */
export function deviceBook(site: Site, ownDomain: string) {
  const opened = site.now().getTime();
  const timeText = (time: number) => (Number.isFinite(time) ? new Date(time).toLocaleString('sv-SE') : 'N/A');
  const reportAfter = (silence: number) => ({
    status: silence ? 'offline' : 'online',
    time: timeText(silence ? opened - silence * 60_000 : site.now().getTime() - 20_000),
  });

  return (domain: string) => {
    const place = sites.findIndex(({ apiUrl }) => apiUrl.publicName === domain);
    const units =
      domain === ownDomain
        ? unitsNow(site).map((unit) => ({ cn: unit.cn, status: readinessOf(unit) }))
        : unitsAt(place);
    const silentShare = 0.03 + 0.2 * chance(place, 2);
    return units.flatMap(({ cn, status }, number) => {
      const type = cn.slice(0, 2);
      const [, ...names] = modules[type] ?? [];
      if (!names.length) return [];
      const isInstalled = carriesDevice(cn);
      const luck = chance(place, unitNumber(cn)) / silentShare;
      const silence = isInstalled ? (silences[Math.floor(luck * silences.length)] ?? 0) : Number.POSITIVE_INFINITY;
      const location = reportAfter(silence);
      const production = reportAfter(silence || (number % 12 === 5 ? 25 * number : 0));
      return {
        codeName: cn,
        type,
        unitStatus: status,
        installed: Number(isInstalled),
        module: isInstalled ? names[number % names.length] : '',
        firm: isInstalled ? firmwareOf(cn) : '',
        dataStatus: { live_location: location.status, production: production.status },
        lastActiveDate: { live_location: location.time, production: production.time },
      };
    });
  };
}
