export { AttendanceScreen as default } from './AttendanceScreen';
