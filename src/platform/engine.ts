import { phone } from './phone';
import type { Engine } from './types';

/** A browser's own dates follow its time zone: only the simulated phone ever comes to another. */
export const engine: Engine = {
  readTimeZone: () => phone.timeZone,
  restart: async () => void phone.asked.push('restart'),
};
