import { routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type MdpRoutes = {
  MDPHistory: undefined;
  MDPDetail: { auditId: string | number; auditType: 'MLC' | 'MLU' };
};

export const mdpScreens = routeTable<MdpRoutes>({
  MDPHistory: { componentPath: 'src/screens/MDP/index', load: () => import('@/screens/MDP') },
  MDPDetail: { componentPath: 'src/screens/MDP/DetailScreen', load: () => import('@/screens/MDP/DetailScreen') },
});
