export { InduksiScreen as default } from './InduksiScreen';
