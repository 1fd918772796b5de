import type { Visit } from '../visit.ts';

export const quarnPages: Visit[] = [
  { route: 'Waterfall', nrp: '20871' },
  { route: 'HourlyProd' },
  { route: 'HourlyProdAll', nrp: '20871' },
  { route: 'ProdtyPillar', nrp: '20871' },
  { route: 'LoaderActivity' },
  { route: 'PaUa' },
];
