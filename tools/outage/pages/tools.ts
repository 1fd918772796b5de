import type { Visit } from '../visit.ts';

export const toolsPages: Visit[] = [{ route: 'Calculator' }, { route: 'Calendar' }];
