/*
 * Opens the shared report form for critical tasks, which `criticalTask` describes.
 */
import { criticalTask } from './kinds/criticalTask';
import { ReportForm } from './report/ReportForm';

const CriticalTaskScreen = () => <ReportForm report={criticalTask} />;
export default CriticalTaskScreen;
