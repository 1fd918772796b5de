/*
 * Ties the names of the approval routes to their screens. `ApprovalRoutes` gives the parameters
 * for each name, and is the type argument with which `routeTable` takes the entries below. An
 * entry's `load` is a dynamic import, so listing a screen here does not yet run its module.
 */
import { type Refresh, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type ApprovalRoutes = {
  Approval: Refresh;
  ApprovalRkb: Refresh;
  ListRkb: Refresh;
  /** The level is the one at which the user approves this request. */
  DetailRkb: { id: string | number; level: string } | undefined;
  ApprovalP2h: Refresh;
  ApprovalCuti: Refresh;
  ApprovalIzin: Refresh;
  ApprovalHazard: Refresh;
  ApprovalPenilaian: Refresh;
  ApprovalDar: Refresh;
  ApprovalSk: Refresh;
  /**
   * Route and file names differ in places: `ApprovalTar` loads `TarApproval`, and `ApprovalP2h`
   * loads `ApprovalScreenP2h`. Look a screen up by its path.
   */
  ApprovalTar: Refresh;
};

export const approvalScreens = routeTable<ApprovalRoutes>({
  Approval: { componentPath: 'src/screens/ApprovalScreen', load: () => import('@/screens/ApprovalScreen') },
  ApprovalRkb: { componentPath: 'src/screens/approval/Rkb', load: () => import('@/screens/approval/Rkb') },
  ListRkb: { componentPath: 'src/screens/approval/ListRkb', load: () => import('@/screens/approval/ListRkb') },
  DetailRkb: { componentPath: 'src/screens/approval/DetailRkb', load: () => import('@/screens/approval/DetailRkb') },
  ApprovalP2h: { componentPath: 'src/screens/ApprovalScreenP2h', load: () => import('@/screens/ApprovalScreenP2h') },
  ApprovalCuti: { componentPath: 'src/screens/ApprovalCutiScreen', load: () => import('@/screens/ApprovalCutiScreen') },
  ApprovalIzin: { componentPath: 'src/screens/ApprovalIzinScreen', load: () => import('@/screens/ApprovalIzinScreen') },
  ApprovalHazard: {
    componentPath: 'src/screens/approval/hazard',
    // The path stays a literal, since the bundler has to find it while building. `componentPath`
    // is the same path with `src` for `@`, so the two change together.
    load: () => import('@/screens/approval/hazard'),
  },
  ApprovalPenilaian: {
    componentPath: 'src/screens/ApprovalPenilaianScreen',
    load: () => import('@/screens/ApprovalPenilaianScreen'),
  },
  ApprovalDar: { componentPath: 'src/screens/ApprovalDar', load: () => import('@/screens/ApprovalDar') },
  ApprovalSk: { componentPath: 'src/screens/ApprovalSk', load: () => import('@/screens/ApprovalSk') },
  ApprovalTar: { componentPath: 'src/screens/TarApproval', load: () => import('@/screens/TarApproval') },
});
