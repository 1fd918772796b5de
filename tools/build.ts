/*
 * Builds the application into `dist/web`, the default folder, or ends with status 1.
 */
import { buildForBrowser } from './browserBundle.ts';

await buildForBrowser();
