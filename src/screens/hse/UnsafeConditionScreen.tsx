/*
 * Opens the shared report form for reporting an unsafe condition.
 */
import { unsafeCondition } from './kinds/unsafeCondition';
import { ReportForm } from './report/ReportForm';

const UnsafeConditionScreen = () => <ReportForm report={unsafeCondition} />;
export default UnsafeConditionScreen;
