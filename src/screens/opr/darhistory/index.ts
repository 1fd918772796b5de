export { DailyActivityHistory as default } from './DailyActivityHistory';
