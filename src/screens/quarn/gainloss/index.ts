export { WaterfallScreen as default } from './WaterfallScreen';
