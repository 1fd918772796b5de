import { pendingScreen, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type MurvexRoutes = {
  Murvex: undefined;
};

export const murvexScreens = routeTable<MurvexRoutes>({
  Murvex: pendingScreen('src/screens/Murvex'),
});
