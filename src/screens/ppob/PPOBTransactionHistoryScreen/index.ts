export { PPOBTransactionHistoryScreen as default } from './PPOBTransactionHistoryScreen';
