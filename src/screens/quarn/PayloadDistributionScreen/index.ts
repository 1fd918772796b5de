export { PayloadDistributionScreen as default } from './PayloadDistributionScreen';
