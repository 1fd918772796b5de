import { pendingScreen, type Refresh, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type ApprovalRoutes = {
  Approval: Refresh;
  ApprovalRkb: Refresh;
  ListRkb: Refresh;
  DetailRkb: undefined;
  ApprovalP2h: Refresh;
  ApprovalCuti: Refresh;
  ApprovalIzin: Refresh;
  ApprovalHazard: Refresh;
  ApprovalPenilaian: Refresh;
  ApprovalDar: Refresh;
  ApprovalSk: Refresh;
  ApprovalTar: Refresh;
};

export const approvalScreens = routeTable<ApprovalRoutes>({
  Approval: pendingScreen('src/screens/ApprovalScreen'),
  ApprovalRkb: pendingScreen('src/screens/approval/Rkb'),
  ListRkb: pendingScreen('src/screens/approval/ListRkb'),
  DetailRkb: pendingScreen('src/screens/approval/DetailRkb'),
  ApprovalP2h: pendingScreen('src/screens/ApprovalScreenP2h'),
  ApprovalCuti: pendingScreen('src/screens/ApprovalCutiScreen'),
  ApprovalIzin: pendingScreen('src/screens/ApprovalIzinScreen'),
  ApprovalHazard: pendingScreen('src/screens/approval/hazard'),
  ApprovalPenilaian: pendingScreen('src/screens/ApprovalPenilaianScreen'),
  ApprovalDar: pendingScreen('src/screens/ApprovalDar'),
  ApprovalSk: pendingScreen('src/screens/ApprovalSk'),
  ApprovalTar: pendingScreen('src/screens/TarApproval'),
});
