import { describeActivity } from '../operation/activities.ts';
import type { Site } from '../site.ts';
import { activities } from './activities.ts';
import { crewsOn, haulsOn } from './haulBook.ts';
import { chance, dayNumber, loaders, unitNumber } from './mineBook.ts';

/** Operators without an account. Every unit has one of its own. */
const firstNames = 'ARIS BAYU DEDI FAJAR GUNTUR IMAM JEFRI LUKMAN NANDA RONI TAUFIK WAHYU'.split(' ');
const lastNames = 'MUNANDAR KURNIAWAN LUMBAN PRASETYO SAFII HAKIM SIREGAR TANJUNG UTOMO WIBOWO YULIANTO'.split(' ');
const operatorAt = (place: number) => ({
  nrp: String(22_100 + place),
  nama: `${firstNames[place % 12]} ${lastNames[Math.floor(place / 12)]}`,
});

const types: Record<string, string> = { EX: 'LOADER', DT: 'HAULER' };

/** What dispatch books those on that neither load nor haul overburden, taking turns. */
const otherWork: Record<string, string[]> = {
  EX: ['CG01'],
  DT: ['CH02', 'CG02', 'CH02'],
  DZ: ['OB06', 'HR06', 'OB07', 'CG12'],
  GD: ['HR06', 'HR06', 'OB06'],
  LV: ['PL01', 'GS01'],
};

const namesOf = (code?: string | null) => activities[code ?? ''] ?? ['', null];

/** Every unit of the site at this moment: what dispatch and its operator say that it does, and whether it can. */
export function unitsNow(site: Site) {
  const date = site.mineDay();
  const thisHour = site.hoursSoFar(date) - 1;
  const haulers = new Set(crewsOn(date).flat());
  const driving = new Set(haulsOn(site, date).flatMap(({ hour, truck }) => (hour === thisHour ? [truck] : [])));
  const excavators = new Map(site.activitiesOn(site.date()).map(({ cn, abc_id }) => [cn, abc_id]));

  /** The code of what keeps a unit from work throughout this hour. */
  function stopOf(cn: string, luck: number) {
    const loader = loaders.find((loader) => loader.cn === cn);
    const hour = loader && site.hoursOf(loader, date).at(-1);
    if (hour) return hour.lost === 60 ? hour.cause.code : null;
    return (haulers.has(cn) ? !driving.has(cn) : luck > 0.4 && luck < 0.5) ? 'STB' : null;
  }

  return [...new Set([...excavators.keys(), ...site.units.map(({ cn }) => cn)])].map((cn, place) => {
    const kind = cn.slice(0, 2);
    const luck = chance(unitNumber(cn), dayNumber(date));
    const others = otherWork[kind] ?? [];
    const usual = haulers.has(cn) ? 'OB02' : others[place % others.length];
    const booked = excavators.has(cn) ? excavators.get(cn) : usual;
    const running = site.operations.find(({ unit, hm_stop }) => unit === cn && !hm_stop);
    const declared = running ? describeActivity(running.activity).booked : luck < 0.07 ? 'OB11' : booked;
    const breakdown = site.breakdowns.find((breakdown) => breakdown.cn === cn && !breakdown.status);
    const stop = running ? null : stopOf(cn, luck);
    const [abc_activity_by_unit, abc_sub_activity_by_unit] = namesOf(booked);
    const [abc_activity_by_operator, abc_sub_activity_by_operator] = namesOf(declared);
    return {
      ...(running
        ? { nrp: running.nrp, nama: site.people.find(({ nrp }) => nrp === running.nrp)?.nama }
        : operatorAt(place)),
      cn,
      type: types[kind] ?? 'SUPPORT',
      is_p2h: Number(running ? running.url !== null : luck < 0.93),
      opr_status: Number(!stop),
      last_bd: breakdown?.bd_date ?? (stop === 'BD' ? date : null),
      abc_id_by_unit: booked ?? null,
      abc_activity_by_unit,
      abc_sub_activity_by_unit,
      abc_id_by_operator: declared ?? null,
      abc_activity_by_operator,
      abc_sub_activity_by_operator,
    };
  });
}

/** What the board of readiness calls it. A unit that stands by has no status. */
export function readinessOf({ last_bd, opr_status, is_p2h }: ReturnType<typeof unitsNow>[number]) {
  if (last_bd) return 'Breakdown';
  if (!opr_status) return null;
  return is_p2h ? 'Ready' : 'No P2H';
}
