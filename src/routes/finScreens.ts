/*
 * Registers the finance and SAP pages as an array of routes that `allScreens` spreads in. The
 * route type and the record must hold the same names: `routeTable` maps over the type, so a
 * missing or surplus entry doesn't compile.
 */
import { routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type FinRoutes = {
  Fin: undefined;
  FinAct: undefined;
  TechnicalAnalysisReport: undefined;
  TarCreate: undefined;
  /** The report, and its number for the header. */
  TarDetail: { id: string | number; no: string };
  SapAchScreen: undefined;
  SAPClose: undefined;
};

/**
 * A key is what callers pass to `navigate`, and it needn't match the module: `FinAct` opens
 * `CreateFin`, and `SAPClose` opens `SapClosingRate`.
 */
export const finScreens = routeTable<FinRoutes>({
  Fin: { componentPath: 'src/screens/Fin', load: () => import('@/screens/Fin') },
  FinAct: { componentPath: 'src/screens/CreateFin', load: () => import('@/screens/CreateFin') },
  TechnicalAnalysisReport: {
    componentPath: 'src/screens/TechnicalAnalysisReport',
    load: () => import('@/screens/TechnicalAnalysisReport'),
  },
  TarCreate: { componentPath: 'src/screens/TarCreate', load: () => import('@/screens/TarCreate') },
  TarDetail: { componentPath: 'src/screens/TarDetail', load: () => import('@/screens/TarDetail') },
  SapAchScreen: {
    componentPath: 'src/screens/hse/SapAchievementScreen',
    load: () => import('@/screens/hse/SapAchievementScreen'),
  },
  SAPClose: { componentPath: 'src/screens/SapClosingRate', load: () => import('@/screens/SapClosingRate') },
});
