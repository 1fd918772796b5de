/*
 * Opens the shared report form for a safety meeting's record.
 */
import { safetyMeeting } from './kinds/safetyMeeting';
import { ReportForm } from './report/ReportForm';

const SafetyMeetingScreen = () => <ReportForm report={safetyMeeting} />;
export default SafetyMeetingScreen;
