/** The screens of the older kind by their names. It only re-exports: route tables load each screen's own file, late. */
export { default as Absensi } from './Absensi';
export { default as ApprovalCutiScreen } from './ApprovalCutiScreen';
export { default as ApprovalDar } from './ApprovalDar';
export { default as ApprovalIzinScreen } from './ApprovalIzinScreen';
export { default as ApprovalPenilaianScreen } from './ApprovalPenilaianScreen';
export { default as ApprovalScreen } from './ApprovalScreen';
export { default as ApprovalScreenP2h } from './ApprovalScreenP2h';
export { default as ApprovalSk } from './ApprovalSk';
export { default as AttendanceRevision } from './AttendanceRevision';
export { default as AttendanceScreen } from './AttendanceScreen';
export { default as AuthLoading } from './authLoading';
export { default as BreakdownScreen } from './BreakdownScreen';
export { default as ChangePasswordScreen } from './ChangePasswordScreen';
export { default as FitToWorkScreen } from './FitToWork';
export { FitToWorkScreenOld } from './FitToWorkOld/FitToWorkScreenOld';
export { default as HazardTest } from './HazardTest';
export { default as HmOptScreen } from './HmOptScreen';
export { Home } from './home/Home';
export { default as InduksiHistoryScreen } from './InduksiHistoryScreen';
export { default as InduksiScreen } from './InduksiScreen';
export { default as InspeksiK3History } from './InspeksiK3History';
export { default as LeaveEntry } from './LeaveEntry';
export { default as LeaveHistory } from './LeaveHistory';
export { default as LeaveHistoryDetail } from './LeaveHistoryDetail';
export { default as Login } from './Login';
export { OlderMoveActivityScreen as MoveActivityScreen } from './opr/changeact/OlderMoveActivityScreen';
export { OlderDailyActReportScreen as DailyActReportScreen } from './opr/dar/OlderDailyActReportScreen';
export { OlderDailyActivityHistory as DailyActivityHistory } from './opr/darhistory/OlderDailyActivityHistory';
export { OlderStartOperationScreen as StartOperationScreen } from './opr/startopr/OlderStartOperationScreen';
export { OlderStopOperationScreen as StopOperationScreen } from './opr/stopopr/OlderStopOperationScreen';
export {
  default as LeaveSiteHistoryScreen,
  default as LeaveSiteScreen,
} from './PendingScreen';
export { default as PreUseCheckScreen } from './PreUseCheckScreen';
export { default as Register } from './Register';
export { default as SayaPeduliPage } from './SayaPeduliPage';
export { SelectUnitPage } from './SelectUnitPage';
