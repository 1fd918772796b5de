import { DailyReportForm } from './DailyReportForm';

/** Reports what a worker has done on one day. Each field shows once the one on which it depends is filled. */
export const DailyActReportScreen = () => <DailyReportForm />;
