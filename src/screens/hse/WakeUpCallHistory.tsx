/*
 * Shows the shared report history, filled with the wake-up calls.
 */
import { wakeUpCall } from './kinds/wakeUpCall';
import { ReportHistory } from './report/ReportHistory';

const WakeUpCallHistory = () => <ReportHistory report={wakeUpCall} />;
export default WakeUpCallHistory;
