/*
 * Opens the shared report form for reporting an unsafe act.
 */
import { unsafeAct } from './kinds/unsafeAct';
import { ReportForm } from './report/ReportForm';

const UnsafeActScreen = () => <ReportForm report={unsafeAct} />;
export default UnsafeActScreen;
