/*
 * Shows the shared report history, filled with the observations.
 */
import { observation } from './kinds/observation';
import { ReportHistory } from './report/ReportHistory';

const ObservasiHistory = () => <ReportHistory report={observation} />;
export default ObservasiHistory;
