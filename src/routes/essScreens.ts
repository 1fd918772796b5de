/*
 * Ties this group's route names to their screens. `EssRoutes` says what an opener may pass, and
 * `essScreens` says where the screen's module lies and how to load it; the two lists share their
 * keys, so a route is added, renamed or removed in both. Each `load` runs its import only when
 * called, which keeps these modules out of the work of building the table.
 */
import { type Refresh, type Returning, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type EssRoutes = {
  Medical: undefined;
  MedicalStaging: undefined;
  MedicalEntry: undefined;
  /**
   * This route and `LeaveSite` share the parameter type `Returning`; `FitToWork` takes `Refresh`
   * instead.
   */
  LeaveEntry: Returning;
  LeaveHistory: undefined;
  /**
   * With `undefined` in the union, the screen has to cope with missing parameters before it reads
   * `leaveId`.
   */
  LeaveHistoryDetail: { leaveId: string } | undefined;
  FitToWork: Refresh;
  LeaveSiteHistory: undefined;
  LeaveSite: Returning;
  DarStatus: undefined;
  Kpi: undefined;
  Koperasi: undefined;
  BusinessTrip: undefined;
  BusinessTripCreate: undefined;
  /**
   * The id may come as text or as a number, and `'7' === 7` is false: bring both sides to one type
   * before comparing.
   */
  BusinessTripDetail: { id: string | number } | undefined;
  Reimbursement: undefined;
  ReimbursementCreate: undefined;
  ActivityAgenda: undefined;
  JoinEventScanner: undefined;
  COPHome: undefined;
  COPApply: undefined;
  COPSimulation: undefined;
  COPMyCar: undefined;
};

export const essScreens = routeTable<EssRoutes>({
  Medical: {
    componentPath: 'src/screens/ess/benefit/MedicalClaimScreen',
    load: () => import('@/screens/ess/benefit/MedicalClaimScreen'),
  },
  MedicalStaging: {
    componentPath: 'src/screens/ess/benefit/MedicalClaimStagingScreen',
    load: () => import('@/screens/ess/benefit/MedicalClaimStagingScreen'),
  },
  MedicalEntry: {
    componentPath: 'src/screens/ess/benefit/MedicalClaimEntryScreen',
    load: () => import('@/screens/ess/benefit/MedicalClaimEntryScreen'),
  },
  LeaveEntry: { componentPath: 'src/screens/LeaveEntry', load: () => import('@/screens/LeaveEntry') },
  LeaveHistory: { componentPath: 'src/screens/LeaveHistory', load: () => import('@/screens/LeaveHistory') },
  LeaveHistoryDetail: {
    componentPath: 'src/screens/LeaveHistoryDetail',
    load: () => import('@/screens/LeaveHistoryDetail'),
  },
  FitToWork: { componentPath: 'src/screens/FitToWork', load: () => import('@/screens/FitToWork') },
  LeaveSiteHistory: {
    componentPath: 'src/screens/ess/leavesitehistory',
    // The path is all lower case, unlike the route's name, and a case-sensitive file system
    // accepts no other spelling.
    load: () => import('@/screens/ess/leavesitehistory'),
  },
  LeaveSite: { componentPath: 'src/screens/ess/leavesite', load: () => import('@/screens/ess/leavesite') },
  DarStatus: {
    componentPath: 'src/screens/ess/DarApprovalStatusScreen',
    // The route's name is shorter than the file's, so a search for `DarStatus` does not lead to
    // the screen's source.
    load: () => import('@/screens/ess/DarApprovalStatusScreen'),
  },
  Kpi: { componentPath: 'src/screens/ess/sf', load: () => import('@/screens/ess/sf') },
  Koperasi: { componentPath: 'src/screens/ess/koperasi', load: () => import('@/screens/ess/koperasi') },
  BusinessTrip: { componentPath: 'src/screens/BusinessTrip', load: () => import('@/screens/BusinessTrip') },
  BusinessTripCreate: {
    componentPath: 'src/screens/BusinessTripCreate',
    load: () => import('@/screens/BusinessTripCreate'),
  },
  BusinessTripDetail: {
    componentPath: 'src/screens/BusinessTripDetail',
    load: () => import('@/screens/BusinessTripDetail'),
  },
  Reimbursement: { componentPath: 'src/screens/Reimbursement', load: () => import('@/screens/Reimbursement') },
  ReimbursementCreate: {
    componentPath: 'src/screens/ReimbursementCreate',
    load: () => import('@/screens/ReimbursementCreate'),
  },
  ActivityAgenda: { componentPath: 'src/screens/ActivityAgenda', load: () => import('@/screens/ActivityAgenda') },
  JoinEventScanner: {
    componentPath: 'src/screens/ActivityAgenda/JoinEventScanner',
    // Lies beneath the path that `ActivityAgenda` loads, yet is a module and a route of its own;
    // moving that folder changes both entries.
    load: () => import('@/screens/ActivityAgenda/JoinEventScanner'),
    options: { useSafeArea: false },
  },
  COPHome: { componentPath: 'src/screens/COP/index', load: () => import('@/screens/COP') },
  COPApply: { componentPath: 'src/screens/COP/ApplyWizard', load: () => import('@/screens/COP/ApplyWizard') },
  COPSimulation: { componentPath: 'src/screens/COP/Simulation', load: () => import('@/screens/COP/Simulation') },
  COPMyCar: { componentPath: 'src/screens/COP/MyCar', load: () => import('@/screens/COP/MyCar') },
});
