/** Charts of production by their names. It only re-exports: a page that took one from here would load them all. */
export { EwhGainLossChart } from '@/screens/older/quarn/EwhGainLossChart';
export { GainLossChart } from '@/screens/older/quarn/GainLossChart'; // its newer namesake is drawn by "gainloss"
export { ShortedGainChart } from '@/screens/older/quarn/ShortedGainChart';
export { HourlyProd } from '../home/HourlyProd';
export { HrlyProductionChart } from './HourlyProdAllLoader/HrlyProductionChart';
export { LoaderProductionChart } from './HourlyProdAllLoader/LoaderProductionChart';
export { HourlyProdByOpt } from './HourlyProdScreen/HourlyProdByOpt';
export { PaUaChart } from './PaUaScreen/PaUaChart';
export { ProdtyPillarChart } from './ProdtyPillarScreen/ProdtyPillarChart';
