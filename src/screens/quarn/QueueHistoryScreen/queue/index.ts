export { QueueHistory } from './QueueHistory';
export { RegionSummary } from './RegionSummary';
