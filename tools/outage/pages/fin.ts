import type { Visit } from '../visit.ts';

export const finPages: Visit[] = [
  { route: 'TechnicalAnalysisReport', nrp: '52066' },
  { route: 'Fin', steps: 'Reload' },
  { route: 'FinAct' },
];
