export { TarCreate as default } from './TarCreate';
