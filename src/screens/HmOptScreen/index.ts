export { HmOptScreen as default } from './HmOptScreen';
