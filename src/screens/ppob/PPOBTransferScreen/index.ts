export { PPOBTransferScreen as default } from './PPOBTransferScreen';
