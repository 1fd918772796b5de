import type { Visit } from '../visit.ts';

export const quarnPages: Visit[] = [
  { route: 'Waterfall', nrp: '20871', excused: { 'is blank': 'it stays empty without a word' } },
  { route: 'HourlyProd' },
  { route: 'HourlyProdAll', nrp: '20871' },
  { route: 'ProdtyPillar', nrp: '20871' },
  { route: 'LoaderActivity' },
  { route: 'PaUa' },
  { route: 'DravikDeviceStatus' },
];
