export { JoinEventScanner as default } from './JoinEventScanner';
