export { AttendanceRevision as default } from './AttendanceRevision';
