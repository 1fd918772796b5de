/*
 * Feeds the `coaching` kind to the shared report form.
 */
import { coaching } from './kinds/coaching';
import { ReportForm } from './report/ReportForm';

const CoachingScreen = () => <ReportForm report={coaching} />;
export default CoachingScreen;
