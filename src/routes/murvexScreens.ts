import { routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type MurvexRoutes = {
  Murvex: undefined;
};

export const murvexScreens = routeTable<MurvexRoutes>({
  Murvex: { componentPath: 'src/screens/Murvex', load: () => import('@/screens/Murvex') },
});
