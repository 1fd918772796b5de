export { LeaveHistory as default } from './LeaveHistory';
