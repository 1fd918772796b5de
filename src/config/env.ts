/*
 * Tells once, at import, which build runs: development needs ".dev" and no production prefix in
 * the bundle identifier; anything else is production.
 */
import { device } from '@/platform/device';
import { settings } from './settings';

export const isDevelopment =
  !device.bundleId.startsWith(settings.productionBundlePrefix) && device.bundleId.includes('.dev');
export const isProduction = !isDevelopment;
export const ENV = isDevelopment ? 'development' : 'production';
export const API_ENV = isDevelopment ? 'dev' : 'prod';
export const APP_NAME = isDevelopment ? 'Tarvo Team (Dev)' : 'Tarvo Team';
