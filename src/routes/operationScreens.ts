/*
 * Registers the pages for a shift's work: starting and stopping, checks, activities, lubricants,
 * hour meter and breakdowns. Two of them may be handed `goHome` through `Refresh`, and the
 * lubricant form has a callback of its own for the same purpose.
 */
import { type Refresh, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type OperationRoutes = {
  StartOpr: undefined;
  StopOpr: Refresh;
  PreUse: undefined;
  Hazard: undefined;
  ChangeAct: Refresh;
  AktivitasHarian: undefined;
  DarHistory: undefined;
  /** The history from which it was opened loads again after each issue. */
  'Oil & Grease Transaction': { goLubHistory: () => void } | undefined;
  LubHistory: undefined;
  Hourmeter: undefined;
  Breakdown: undefined;
};

export const operationScreens = routeTable<OperationRoutes>({
  StartOpr: { componentPath: 'src/screens/opr/startopr', load: () => import('@/screens/opr/startopr') },
  StopOpr: { componentPath: 'src/screens/opr/stopopr', load: () => import('@/screens/opr/stopopr') },
  PreUse: {
    componentPath: 'src/screens/PreUseCheckScreen',
    // The options below are merged over the defaults: `headerLeft` is added, and `headerShown:
    // false` and `useSafeArea: true` stay.
    load: () => import('@/screens/PreUseCheckScreen'),
    options: { headerLeft: () => null },
  },
  Hazard: { componentPath: 'src/screens/HazardTest', load: () => import('@/screens/HazardTest') },
  ChangeAct: { componentPath: 'src/screens/opr/changeact', load: () => import('@/screens/opr/changeact') },
  AktivitasHarian: { componentPath: 'src/screens/opr/dar', load: () => import('@/screens/opr/dar') },
  DarHistory: { componentPath: 'src/screens/opr/darhistory', load: () => import('@/screens/opr/darhistory') },
  'Oil & Grease Transaction': {
    componentPath: 'src/screens/opr/lubgrease/LubScreen',
    load: () => import('@/screens/opr/lubgrease/LubScreen'),
  },
  LubHistory: { componentPath: 'src/screens/opr/lubgrease', load: () => import('@/screens/opr/lubgrease') },
  Hourmeter: { componentPath: 'src/screens/HmOptScreen', load: () => import('@/screens/HmOptScreen') },
  Breakdown: { componentPath: 'src/screens/BreakdownScreen', load: () => import('@/screens/BreakdownScreen') },
});
