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
  Approval: { componentPath: 'src/screens/ApprovalScreen', load: () => import('@/screens/ApprovalScreen') },
  ApprovalRkb: pendingScreen('src/screens/approval/Rkb'),
  ListRkb: pendingScreen('src/screens/approval/ListRkb'),
  DetailRkb: pendingScreen('src/screens/approval/DetailRkb'),
  ApprovalP2h: { componentPath: 'src/screens/ApprovalScreenP2h', load: () => import('@/screens/ApprovalScreenP2h') },
  ApprovalCuti: { componentPath: 'src/screens/ApprovalCutiScreen', load: () => import('@/screens/ApprovalCutiScreen') },
  ApprovalIzin: { componentPath: 'src/screens/ApprovalIzinScreen', load: () => import('@/screens/ApprovalIzinScreen') },
  ApprovalHazard: {
    componentPath: 'src/screens/approval/hazard',
    load: () => import('@/screens/approval/hazard'),
  },
  ApprovalPenilaian: pendingScreen('src/screens/ApprovalPenilaianScreen'),
  ApprovalDar: { componentPath: 'src/screens/ApprovalDar', load: () => import('@/screens/ApprovalDar') },
  ApprovalSk: pendingScreen('src/screens/ApprovalSk'),
  ApprovalTar: { componentPath: 'src/screens/TarApproval', load: () => import('@/screens/TarApproval') },
});
