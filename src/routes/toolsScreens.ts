import { pendingScreen, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type ToolsRoutes = {
  SahamHistory: undefined;
  Calculator: undefined;
  Stopwatch: undefined;
  Calendar: undefined;
  Awards: undefined;
  QccImprovement: undefined;
};

export const toolsScreens = routeTable<ToolsRoutes>({
  SahamHistory: {
    componentPath: 'src/screens/nonopr/SahamHistory',
    load: () => import('@/screens/nonopr/SahamHistory'),
  },
  Calculator: {
    componentPath: 'src/screens/tools/Calculator',
    load: () => import('@/screens/tools/Calculator'),
  },
  Stopwatch: { componentPath: 'src/screens/Stopwatch', load: () => import('@/screens/Stopwatch') },
  Calendar: pendingScreen('src/screens/Calendar'),
  Awards: pendingScreen('src/screens/Awards'),
  QccImprovement: pendingScreen('src/screens/QccImprovement'),
});
