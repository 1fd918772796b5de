export { HaulerCycleHistoryScreen as default } from './HaulerCycleHistoryScreen';
