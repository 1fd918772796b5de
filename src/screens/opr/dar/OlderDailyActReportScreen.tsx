import { DailyReportForm } from './DailyReportForm';

/** The report as it was before, whose fields wait for less. No route opens it. */
export const OlderDailyActReportScreen = () => <DailyReportForm isEager />;
