export { BreakdownScreen as default } from './BreakdownScreen';
