export { PPOBWalletScreen as default } from './PPOBWalletScreen';
