export { InduksiHistoryScreen as default } from './InduksiHistoryScreen';
