export { ShePerformance as default } from './ShePerformance';
