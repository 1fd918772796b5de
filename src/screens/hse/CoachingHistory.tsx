/*
 * Feeds the `coaching` kind to the shared history page.
 */
import { coaching } from './kinds/coaching';
import { ReportHistory } from './report/ReportHistory';

const CoachingHistory = () => <ReportHistory report={coaching} />;
export default CoachingHistory;
