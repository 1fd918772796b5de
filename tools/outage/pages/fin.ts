import type { Visit } from '../visit.ts';

export const finPages: Visit[] = [
  { route: 'TechnicalAnalysisReport', nrp: '52066' },
  { route: 'SapAchScreen', excused: { 'is blank': 'a site that has achieved nothing shows neither chart nor text' } },
];
