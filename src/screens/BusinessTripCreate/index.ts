export { BusinessTripCreate as default } from './BusinessTripCreate';
