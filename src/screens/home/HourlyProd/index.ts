export { HourlyProd } from './HourlyProd';
