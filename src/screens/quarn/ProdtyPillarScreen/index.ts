export { ProdyPillarScreen as default } from './ProdyPillarScreen';
