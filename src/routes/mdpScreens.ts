import { pendingScreen, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type MdpRoutes = {
  MDPHistory: undefined;
  MDPDetail: { auditId: string | number; auditType: 'MLC' | 'MLU' };
};

export const mdpScreens = routeTable<MdpRoutes>({
  MDPHistory: pendingScreen('src/screens/MDP/index'),
  MDPDetail: pendingScreen('src/screens/MDP/DetailScreen'),
});
