/*
 * Feeds the `criticalTask` kind to the shared history page.
 */
import { criticalTask } from './kinds/criticalTask';
import { ReportHistory } from './report/ReportHistory';

const CriticalTaskHistory = () => <ReportHistory report={criticalTask} />;
export default CriticalTaskHistory;
