/*
 * Shows the shared report history, filled with the inspections.
 */
import { inspection } from './kinds/inspection';
import { ReportHistory } from './report/ReportHistory';

const InspectionHistory = () => <ReportHistory report={inspection} />;
export default InspectionHistory;
