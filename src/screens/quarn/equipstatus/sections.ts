/*
 * Deals the units out to the fixed sections of the board and sorts them within each. A section
 * takes a unit if its type fits, where one is given, and its test of the activity agrees. The
 * filter makes a new array, so sorting leaves the caller's list as it was.
 */
import type { EquipStatusItem } from './items';
import { grey, standard, type Tile, wideGrey } from './tiles';

type Section = {
  title: string;
  color?: string;
  tile: Tile;
  /** The one type of unit that belongs here. Its faults come first; all types together follow their activity. */
  type?: 'LOADER' | 'HAULER';
  takes: (item: EquipStatusItem) => boolean;
};

/** From top to bottom. Some activities have no place here. */
const sections: Section[] = [
  { title: 'OB LOADING', tile: standard, type: 'LOADER', takes: ({ act_id }) => act_id === 'OB01' },
  { title: 'OB HAULING', tile: standard, type: 'HAULER', takes: ({ act_id }) => act_id === 'OB02' },
  {
    title: 'OB SUPPORT',
    tile: standard,
    // These two codes stay out whatever the type: a HAULER with OB01 appears neither here nor
    // under OB LOADING.
    takes: ({ general_id, act_id }) => general_id === 'OB' && !['OB01', 'OB02'].includes(act_id),
  },
  { title: 'COAL LOADING', tile: standard, type: 'LOADER', takes: ({ act_id }) => act_id === 'CG01' },
  { title: 'COAL HAULING', tile: standard, takes: ({ act_id }) => ['CH02', 'CG02'].includes(act_id) },
  {
    title: 'COAL SUPPORT',
    tile: standard,
    takes: ({ general_id, act_id }) => general_id === 'CG' && !['CG01', 'CG02'].includes(act_id),
  },
  { title: 'HRM', color: '#2980b9', tile: standard, takes: ({ act_id }) => act_id === 'HR06' },
  {
    title: 'OTHER ACTIVITY',
    tile: wideGrey,
    // A unit without an activity has an empty group and lands here. CH and HR are listed so that
    // codes such as CH01 or HR11 don't.
    takes: ({ general_id }) => !['OB', 'CG', 'PL', 'HR', 'CH'].includes(general_id),
  },
  { title: 'PLANT', tile: grey, takes: ({ general_id }) => general_id === 'PL' },
];

/**
 * With a fault in a alone this gives 0 - 1 = -1, so a goes first. Equals keep the order of the
 * list.
 */
const faultsFirst = (a: EquipStatusItem, b: EquipStatusItem) => Number(b.fault) - Number(a.fault);
/**
 * Descending: for a = 'OB11' and b = 'OB06' it gives 0 - 1 = -1, so OB11 goes first.
 */
const byActivity = (a: EquipStatusItem, b: EquipStatusItem) =>
  Number(b.act_id > a.act_id) - Number(b.act_id < a.act_id);

/** Every section with its units, in their order. */
export const toBoard = (items: EquipStatusItem[]) =>
  sections.map(({ type, takes, ...section }) => ({
    ...section,
    items: items.filter((item) => (!type || item.type === type) && takes(item)).sort(type ? faultsFirst : byActivity),
  }));

export type BoardSection = ReturnType<typeof toBoard>[number];
