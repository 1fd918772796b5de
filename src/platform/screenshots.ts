import { phone } from './phone';
import type { Off } from './types';

/** Calls the listener after each screenshot taken while the application is in front. */
export const onScreenshot = (listener: () => void): Off => phone.on('screenshot', listener);
