import { pendingScreen, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type DocumentRoutes = {
  Documents: undefined;
  DocumentDetail: undefined;
  DocumentWebView: undefined;
};

export const documentScreens = routeTable<DocumentRoutes>({
  Documents: pendingScreen('src/screens/Documents'),
  DocumentDetail: pendingScreen('src/screens/DocumentDetail', { useSafeArea: false }),
  DocumentWebView: pendingScreen('src/screens/DocumentWebView'),
});
