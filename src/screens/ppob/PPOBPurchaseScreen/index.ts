export { PPOBPurchaseScreen as default } from './PPOBPurchaseScreen';
