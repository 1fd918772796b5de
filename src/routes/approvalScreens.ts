import { pendingScreen, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type ApprovalRoutes = {
  Approval: undefined;
  ApprovalRkb: undefined;
  ListRkb: undefined;
  DetailRkb: undefined;
  ApprovalP2h: undefined;
  ApprovalCuti: undefined;
  ApprovalIzin: undefined;
  ApprovalHazard: undefined;
  ApprovalPenilaian: undefined;
  ApprovalDar: undefined;
  ApprovalSk: undefined;
  ApprovalTar: undefined;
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
