/*
 * Registers the small tools and a few single pages, none of which takes parameters or sets
 * options.
 */
import { routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type ToolsRoutes = {
  SahamHistory: undefined;
  Calculator: undefined;
  Stopwatch: undefined;
  Calendar: undefined;
  Awards: undefined;
  QccImprovement: undefined;
};

/**
 * Each path is written twice because a bundler resolves `import()` from its literal text; it
 * couldn't follow a path read from `componentPath`. The route test keeps the two equal.
 */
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
  Calendar: { componentPath: 'src/screens/Calendar', load: () => import('@/screens/Calendar') },
  Awards: { componentPath: 'src/screens/Awards', load: () => import('@/screens/Awards') },
  QccImprovement: { componentPath: 'src/screens/QccImprovement', load: () => import('@/screens/QccImprovement') },
});
