export { BusinessTripDetail as default } from './BusinessTripDetail';
