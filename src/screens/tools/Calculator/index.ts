export { default } from './Calculator';
