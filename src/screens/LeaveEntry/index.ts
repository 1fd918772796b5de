export { LeaveEntry as default } from './LeaveEntry';
