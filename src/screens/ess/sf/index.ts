export { KpiScreen as default } from './KpiScreen';
