/** Pages of production by their names. It only re-exports: the route table loads each page's own file, late. */
export { default as EChartTest } from '@/screens/older/quarn/EChartTest';
export { default as GainLossScreen } from '@/screens/older/quarn/GainLossScreen';
export { default as ProductivityScreen } from '@/screens/older/quarn/ProductivityScreen';
export { default as WaterfallScreen } from '@/screens/older/quarn/WaterfallScreen'; // the older one: the route of this name opens "gainloss"
export { default as HourlyProdAllLoader } from './HourlyProdAllLoader';
export { default as HourlyProdScreen } from './HourlyProdScreen';
export { default as LoaderActivityScreen } from './LoaderActivityScreen';
export { default as PaUaScreen } from './PaUaScreen';
export { default as ProdtyPillarScreen } from './ProdtyPillarScreen';
