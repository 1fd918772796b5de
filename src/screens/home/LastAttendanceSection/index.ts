export { LastAttendanceSection } from './LastAttendanceSection';
