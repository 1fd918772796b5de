export { HourlyProdScreen as default } from './HourlyProdScreen';
