export { Absensi as default } from './Absensi';
