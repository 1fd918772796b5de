/*
 * Opens the shared report form with the wake-up call's definition.
 */
import { wakeUpCall } from './kinds/wakeUpCall';
import { ReportForm } from './report/ReportForm';

const WakeUpCallScreen = () => <ReportForm report={wakeUpCall} />;
export default WakeUpCallScreen;
