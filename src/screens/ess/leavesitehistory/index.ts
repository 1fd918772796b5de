export { LeaveSiteHistoryScreen as default } from './LeaveSiteHistoryScreen';
