export { LoaderCycleHistoryScreen as default } from './LoaderCycleHistoryScreen';
