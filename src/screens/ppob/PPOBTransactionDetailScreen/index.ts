export { PPOBTransactionDetailScreen as default } from './PPOBTransactionDetailScreen';
