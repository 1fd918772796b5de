export { AuthLoading as default } from './AuthLoading';
