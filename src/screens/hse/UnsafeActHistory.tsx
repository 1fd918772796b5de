/*
 * Shows the shared report history, filled with the unsafe acts.
 */
import { unsafeAct } from './kinds/unsafeAct';
import { ReportHistory } from './report/ReportHistory';

const UnsafeActHistory = () => <ReportHistory report={unsafeAct} />;
export default UnsafeActHistory;
