export { QueueHistoryScreen as default } from './QueueHistoryScreen';
