import { DailyReportForm } from '@/screens/opr/dar/DailyReportForm';

/** The report as it was before, whose fields wait for less. No route opens it. */
export const OlderDailyActReportScreen = () => <DailyReportForm isEager />;
