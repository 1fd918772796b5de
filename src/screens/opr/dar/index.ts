export { DailyActReportScreen as default } from './DailyActReportScreen';
