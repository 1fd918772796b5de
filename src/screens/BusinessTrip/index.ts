export { BusinessTrip as default } from './BusinessTrip';
