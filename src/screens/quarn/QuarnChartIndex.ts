/** Charts of production by their names. It only re-exports: a page that took one from here would load them all. */
export { HourlyProd } from '../home/HourlyProd';
export { HrlyProductionChart } from './HourlyProdAllLoader/HrlyProductionChart';
export { LoaderProductionChart } from './HourlyProdAllLoader/LoaderProductionChart';
export { HourlyProdByOpt } from './HourlyProdScreen/HourlyProdByOpt';
export { EwhGainLossChart } from './olderCharts/EwhGainLossChart';
export { GainLossChart } from './olderCharts/GainLossChart'; // its newer namesake is drawn by "gainloss"
export { ShortedGainChart } from './olderCharts/ShortedGainChart';
export { PaUaChart } from './PaUaScreen/PaUaChart';
export { ProdtyPillarChart } from './ProdtyPillarScreen/ProdtyPillarChart';
