export { SapClosingRate as default } from './SapClosingRate';
