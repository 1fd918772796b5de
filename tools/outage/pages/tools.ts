import type { Visit } from '../visit.ts';

export const toolsPages: Visit[] = [{ route: 'SahamHistory' }, { route: 'Calculator' }, { route: 'Stopwatch' }];
