import { phone } from './phone';
import type { Traces } from './types';

/** A browser's cookies and cache are its own business. */
export const traces: Traces = { remove: () => void phone.asked.push('remove traces') };
