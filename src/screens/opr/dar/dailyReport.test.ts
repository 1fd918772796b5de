/*
 * Checks which breakdowns are offered for a type of work, and which reports `toSubmission` lets
 * through. One complete repair, made of `entries` and `known`, serves as the base. `textOfReport`
 * lays a small change over either half and joins the resulting pairs into one line of text, so a
 * difference in that text comes from the change alone.
 */
import { expect, test } from '@playwright/test';
import type { BreakdownDetail } from '@/services/operation/dailyReport';
import type { ServerOption } from '@/utils/serverOption';
import { breakdownsFor, type DarEntries, toSubmission } from './dailyReport';

const option = (id: number, code: unknown, name = String(code)): ServerOption => ({ id, code, name, record: {} });
/**
 * The ids are the places in this list, 0, 1 and 2. Both id and name matter: `isRepair` and
 * `picksSupervisor` go by the ids 0 and 1, while `breakdownsFor` goes by the name "General".
 */
const [repair, service, general] = ['Breakdown', 'Service', 'General'].map((name, id) => option(id, name));

const breakdowns = ['Non Unit', 'A', 'B'].map((code, id) => option(id, code));
const day = { roster: 'A1', breakdowns };

test('work on no unit is offered to the general type alone', () => {
  const offered = (type = general, day = { roster: 'A1', breakdowns }) =>
    type && breakdownsFor(type, day).map(({ code }) => code);
  expect([offered(repair), offered(service), offered(general)]).toEqual([['A', 'B'], ['A', 'B'], ['Non Unit']]);
  // With "Non Unit" sliced off, a repair is still offered the same two.
  expect(offered(repair, { ...day, breakdowns: breakdowns.slice(1) })).toEqual(['A', 'B']);
});

const detail: BreakdownDetail = {
  activities: [],
  statuses: [],
  supervisors: [],
  code_unit: 'EX2041',
  nrp_pengawas: '20871',
  nama_pengawas: 'Rahmat',
  hm_bd_start: '1000',
  bd_date: '2026-02-28 22:30',
  rfu_date: '',
};
const breakdown = { option: option(2, 'B'), activity: option(0, 201), status: option(1, 2) };
/**
 * The values sit on the edges of what passes. The stop lies past midnight, as the two times are
 * not compared. The remark is a single space, since only an empty one is refused. From 1000, a
 * reading of 1099.9 is 99.9 hours on, just within `MOST`.
 */
const entries: DarEntries = {
  jenisWo: repair,
  section: option(0, 31),
  day: { date: { tanggal: '2026-03-01', isAsked: true }, breakdown },
  timeStart: '18:00',
  timeStop: '06:05',
  component: option(0, 61),
  damage: option(0, 81),
  hmBdStop: '1099.9',
  keterangan: ' ',
};
const known = { nrp: '52066', day, detail };

/**
 * Of the two spaces after "keterangan=", the first is the remark itself and the second comes from
 * the join.
 */
const common =
  'nrp=52066 tanggal=2026-03-01 roster=A1 time_start=18:00 time_stop=06:05 jenis_wo=Breakdown keterangan=  id_section=31 ' +
  'nrp_pengawas=20871 id_activity=201';

/**
 * Both changes are laid on shallowly, so a changed `day` or `detail` has to be given whole. A
 * refused report stays undefined through the optional calls.
 */
const textOfReport = (change: Partial<DarEntries>, others = {}) =>
  toSubmission({ ...entries, ...change }, { ...known, ...others })
    ?.map((part) => part.join('='))
    .join(' ');

test('a repair carries its unit, and other work the ten common parts alone', () => {
  expect(textOfReport({})).toBe(
    `${common} status_pekerja=2 code_unit=EX2041 id_bd=B hm_bd_start=1000 hm_bd_stop=1099.9 id_damage=81 id_component=61`,
  );
  const others = { component: undefined, damage: undefined, hmBdStop: '' };
  expect(textOfReport({ jenisWo: general, ...others })).toBe(common.replace('Breakdown', 'General'));
});

test('only service work can name another supervisor', () => {
  const day = {
    date: { tanggal: '2026-03-01', isAsked: true },
    breakdown: { ...breakdown, supervisor: option(0, 77) },
  };
  // The code is the number 77 and goes out as text. Without a picked supervisor, the next case
  // falls back to the one in the breakdown's details.
  expect(textOfReport({ jenisWo: service, day })).toContain('nrp_pengawas=77');
  expect(textOfReport({ jenisWo: service })).toContain('nrp_pengawas=20871');
  expect(textOfReport({ jenisWo: general, day })).toContain('nrp_pengawas=20871');
});

const date = { tanggal: '2026-03-01', isAsked: true };
// A row holds the name, a change to the entries and a change to what is known. Both edges of the
// reading are here: 999 is one hour before the start at 1000, and 1100 is 100 hours after it, more
// than 99.9999.
for (const [name, change, others] of [
  ['a roster', {}, { day: { ...day, roster: '' } }],
  ['a breakdown', { day: { date } }, {}],
  ['its details', {}, { detail: undefined }],
  ['a supervisor', {}, { detail: { ...detail, nrp_pengawas: '' } }],
  ['an activity', { day: { date, breakdown: { ...breakdown, activity: undefined } } }, {}],
  ['a repair status', { day: { date, breakdown: { ...breakdown, status: undefined } } }, {}],
  ['a start', { timeStart: '' }, {}],
  ['a stop', { timeStop: '' }, {}],
  ['a remark', { keterangan: '' }, {}],
  ['a section', { section: undefined }, {}],
  ['a component', { component: undefined }, {}],
  ['a damage', { damage: undefined }, {}],
  ['a reading', { hmBdStop: '' }, {}],
  ['a reading after the breakdown', { hmBdStop: '999' }, {}],
  ['a reading soon after it', { hmBdStop: '1100' }, {}],
  ['the reading before it', {}, { detail: { ...detail, hm_bd_start: '' } }],
] as const)
  test(`no report without ${name}`, () => expect(textOfReport(change, others)).toBeUndefined());
