export { PPOBTopupHistoryScreen as default } from './PPOBTopupHistoryScreen';
