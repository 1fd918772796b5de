/** Pages of production by their names. It only re-exports: the route table loads each page's own file, late. */
export { default as EChartTest } from './EChartTest';
export { default as GainLossScreen } from './GainLossScreen';
export { default as HourlyProdAllLoader } from './HourlyProdAllLoader';
export { default as HourlyProdScreen } from './HourlyProdScreen';
export { default as LoaderActivityScreen } from './LoaderActivityScreen';
export { default as PaUaScreen } from './PaUaScreen';
export { default as ProdtyPillarScreen } from './ProdtyPillarScreen';
export { default as ProductivityScreen } from './ProductivityScreen';
export { default as WaterfallScreen } from './WaterfallScreen'; // the older one: the route of this name opens "gainloss"
