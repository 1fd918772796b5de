export { DetailRkbScreen as default } from './DetailRkbScreen';
