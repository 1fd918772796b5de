/*
 * Lists visits to production and equipment pages, where steps choose what is shown and an excuse
 * silences the blank-page check.
 */
import type { Visit } from '../visit.ts';

/**
 * `LOAD` alone counts as sending, but in `QueueingHistory` an entry follows it, so both steps are
 * filling and nothing is left to send.
 */
export const quarnPages: Visit[] = [
  { route: 'Waterfall', nrp: '20871', excused: { 'is blank': 'it stays empty without a word' } },
  { route: 'HourlyProd' },
  { route: 'HourlyProdAll', nrp: '20871' },
  { route: 'ProdtyPillar', nrp: '20871' },
  { route: 'LoaderActivity' },
  { route: 'PaUa' },
  { route: 'HaulerCycleHistory', nrp: '20871', steps: 'LOAD' },
  { route: 'LoaderCycleHistory', nrp: '20871', steps: 'LOAD' },
  { route: 'QueueingHistory', nrp: '20871', steps: 'LOAD > Tanggal: 2026-03-01' },
  {
    route: 'PayloadDistribution',
    steps: 'Parameter: SPEED',
    excused: { 'is blank': 'it stays empty without a word' },
  },
  { route: 'EquipActivity', excused: { 'is blank': 'it stays empty without a word' } },
  { route: 'UnitStatus' },
  { route: 'CycleComparison', nrp: '20871' },
  { route: 'DravikDeviceStatus' },
];
