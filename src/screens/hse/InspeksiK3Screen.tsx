/*
 * Opens the shared report form with the inspection's fields and checklist.
 */
import { inspection } from './kinds/inspection';
import { ReportForm } from './report/ReportForm';

const InspeksiK3Screen = () => <ReportForm report={inspection} />;
export default InspeksiK3Screen;
