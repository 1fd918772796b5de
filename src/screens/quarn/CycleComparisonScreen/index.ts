export { CycleComparisonScreen as default } from './CycleComparisonScreen';
