export { KoperasiScreen as default } from './KoperasiScreen';
