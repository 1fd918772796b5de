export { CheckInCard } from './CheckInCard';
