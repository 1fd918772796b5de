export { FitToWorkScreen as default } from './FitToWorkScreen';
