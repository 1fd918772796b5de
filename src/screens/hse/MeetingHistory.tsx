/*
 * Shows the shared report history, filled with the safety meetings.
 */
import { safetyMeeting } from './kinds/safetyMeeting';
import { ReportHistory } from './report/ReportHistory';

const MeetingHistory = () => <ReportHistory report={safetyMeeting} />;
export default MeetingHistory;
