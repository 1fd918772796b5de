export { LubHistoryScreen as default } from './LubHistoryScreen';
