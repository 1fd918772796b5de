/*
 * Shows the shared report history, filled with the unsafe conditions.
 */
import { unsafeCondition } from './kinds/unsafeCondition';
import { ReportHistory } from './report/ReportHistory';

const UnsafeCondHistory = () => <ReportHistory report={unsafeCondition} />;
export default UnsafeCondHistory;
