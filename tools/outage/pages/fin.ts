import type { Visit } from '../visit.ts';

export const finPages: Visit[] = [
  { route: 'TechnicalAnalysisReport', nrp: '52066' },
  { route: 'SAPClose', nrp: '20871', excused: { 'is blank': 'it stays empty without a word' } },
];
