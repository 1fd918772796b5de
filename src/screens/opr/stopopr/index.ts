export { StopOperationScreen as default } from './StopOperationScreen';
