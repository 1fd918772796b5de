export { LeaveHistoryDetail as default } from './LeaveHistoryDetail';
