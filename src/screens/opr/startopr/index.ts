export { StartOperationScreen as default } from './StartOperationScreen';
