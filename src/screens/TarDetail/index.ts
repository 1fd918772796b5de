export { TarDetail as default } from './TarDetail';
