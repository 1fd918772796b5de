export { HourlyProdAllLoader as default } from './HourlyProdAllLoader';
