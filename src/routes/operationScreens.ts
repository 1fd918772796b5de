import { pendingScreen, type Refresh, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type OperationRoutes = {
  StartOpr: undefined;
  StopOpr: Refresh;
  PreUse: undefined;
  Hazard: undefined;
  ChangeAct: Refresh;
  AktivitasHarian: undefined;
  DarHistory: undefined;
  'Oil & Grease Transaction': undefined;
  LubHistory: undefined;
  Hourmeter: undefined;
  Breakdown: undefined;
};

export const operationScreens = routeTable<OperationRoutes>({
  StartOpr: { componentPath: 'src/screens/opr/startopr', load: () => import('@/screens/opr/startopr') },
  StopOpr: { componentPath: 'src/screens/opr/stopopr', load: () => import('@/screens/opr/stopopr') },
  PreUse: {
    componentPath: 'src/screens/PreUseCheckScreen',
    load: () => import('@/screens/PreUseCheckScreen'),
    options: { headerLeft: () => null },
  },
  Hazard: pendingScreen('src/screens/HazardTest'),
  ChangeAct: { componentPath: 'src/screens/opr/changeact', load: () => import('@/screens/opr/changeact') },
  AktivitasHarian: pendingScreen('src/screens/opr/dar'),
  DarHistory: { componentPath: 'src/screens/opr/darhistory', load: () => import('@/screens/opr/darhistory') },
  'Oil & Grease Transaction': pendingScreen('src/screens/opr/lubgrease/LubScreen'),
  LubHistory: pendingScreen('src/screens/opr/lubgrease'),
  Hourmeter: { componentPath: 'src/screens/HmOptScreen', load: () => import('@/screens/HmOptScreen') },
  Breakdown: { componentPath: 'src/screens/BreakdownScreen', load: () => import('@/screens/BreakdownScreen') },
});
