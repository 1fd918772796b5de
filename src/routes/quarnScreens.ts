/*
 * Registers the production and equipment pages, many of which may be handed `goHome` through
 * `Refresh`. `routeTable` gives each its name, its default options, a component that loads the
 * module late and a `preload` that loads it early. No entry here has options of its own, so all of
 * them use the defaults.
 */
import { type Refresh, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type QuarnRoutes = {
  Waterfall: Refresh;
  LoaderCycleHistory: Refresh;
  HaulerCycleHistory: Refresh;
  QueueingHistory: Refresh;
  LoaderActivity: undefined;
  HourlyProd: undefined;
  /**
   * Accepts `goHome`, whereas `HourlyProd` above takes no parameters.
   */
  HourlyProdAll: Refresh;
  ProdtyPillar: undefined;
  PaUa: undefined;
  EquipActivity: Refresh;
  UnitStatus: Refresh;
  DravikDeviceStatus: undefined;
  PayloadDistribution: Refresh;
  CycleComparison: undefined;
};

/**
 * Some modules carry quite different names: `Waterfall` loads `gainloss`, and `EquipActivity`
 * loads `equipstatus`.
 */
export const quarnScreens = routeTable<QuarnRoutes>({
  Waterfall: {
    componentPath: 'src/screens/quarn/gainloss',
    load: () => import('@/screens/quarn/gainloss'),
  },
  LoaderCycleHistory: {
    componentPath: 'src/screens/quarn/LoaderCycleHistoryScreen',
    load: () => import('@/screens/quarn/LoaderCycleHistoryScreen'),
  },
  HaulerCycleHistory: {
    componentPath: 'src/screens/quarn/HaulerCycleHistoryScreen',
    load: () => import('@/screens/quarn/HaulerCycleHistoryScreen'),
  },
  QueueingHistory: {
    componentPath: 'src/screens/quarn/QueueHistoryScreen',
    load: () => import('@/screens/quarn/QueueHistoryScreen'),
  },
  LoaderActivity: {
    componentPath: 'src/screens/quarn/LoaderActivityScreen',
    load: () => import('@/screens/quarn/LoaderActivityScreen'),
  },
  HourlyProd: {
    componentPath: 'src/screens/quarn/HourlyProdScreen',
    load: () => import('@/screens/quarn/HourlyProdScreen'),
  },
  HourlyProdAll: {
    componentPath: 'src/screens/quarn/HourlyProdAllLoader',
    load: () => import('@/screens/quarn/HourlyProdAllLoader'),
  },
  ProdtyPillar: {
    componentPath: 'src/screens/quarn/ProdtyPillarScreen',
    load: () => import('@/screens/quarn/ProdtyPillarScreen'),
  },
  PaUa: {
    componentPath: 'src/screens/quarn/PaUaScreen',
    load: () => import('@/screens/quarn/PaUaScreen'),
  },
  EquipActivity: {
    componentPath: 'src/screens/quarn/equipstatus',
    load: () => import('@/screens/quarn/equipstatus'),
  },
  UnitStatus: {
    componentPath: 'src/screens/UnitStatus',
    // The only entry here whose module lies outside `screens/quarn`.
    load: () => import('@/screens/UnitStatus'),
  },
  DravikDeviceStatus: {
    componentPath: 'src/screens/quarn/DravikDeviceStatusScreen',
    load: () => import('@/screens/quarn/DravikDeviceStatusScreen'),
  },
  PayloadDistribution: {
    componentPath: 'src/screens/quarn/PayloadDistributionScreen',
    load: () => import('@/screens/quarn/PayloadDistributionScreen'),
  },
  CycleComparison: {
    componentPath: 'src/screens/quarn/CycleComparisonScreen',
    load: () => import('@/screens/quarn/CycleComparisonScreen'),
  },
});
