export { AttendanceRecordDetail as default } from './AttendanceRecordDetail';
