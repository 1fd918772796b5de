/*
 * Lists visits without steps, so requests are disturbed while starting or opening, not by input.
 */
import type { Visit } from '../visit.ts';

export const toolsPages: Visit[] = [
  { route: 'SahamHistory' },
  { route: 'Calculator' },
  { route: 'Stopwatch' },
  { route: 'Calendar' },
  { route: 'Awards', excused: { 'is blank': 'it says neither that it loads nor that there is nothing' } },
  { route: 'QccImprovement' },
];
