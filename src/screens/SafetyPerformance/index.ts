export { SafetyPerformance as default } from './SafetyPerformance';
