/*
 * Registers the home page, the menu, the personal pages and the service pages. None of these
 * routes takes parameters. `routeTable` turns the record into an array in the order written here,
 * and each `load` stays uncalled until the page is visited or preloaded.
 */
import { routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type HomeRoutes = {
  Home: undefined;
  Menu: undefined;
  PersonalData: undefined;
  MyIdentity: undefined;
  FamilyInfo: undefined;
  SettingsScreen: undefined;
  AllServices: undefined;
  ArrangeQuickAccess: undefined;
  Dravik: undefined;
};

export const homeScreens = routeTable<HomeRoutes>({
  Home: {
    componentPath: 'src/navigators/HomeTabNavigator',
    // This entry is a navigator and not a single screen. It turns off the `useSafeArea` that
    // `routeTable` would otherwise set to true.
    load: () => import('@/navigators/HomeTabNavigator'),
    options: { useSafeArea: false },
  },
  Menu: { componentPath: 'src/components/MenuContents', load: () => import('@/components/MenuContents') },
  PersonalData: {
    componentPath: 'src/screens/home/personal/PersonalData',
    load: () => import('@/screens/home/personal/PersonalData'),
  },
  MyIdentity: {
    componentPath: 'src/screens/home/personal/MyIdentity',
    load: () => import('@/screens/home/personal/MyIdentity'),
  },
  FamilyInfo: {
    componentPath: 'src/screens/home/personal/FamilyInfo',
    load: () => import('@/screens/home/personal/FamilyInfo'),
  },
  SettingsScreen: {
    componentPath: 'src/screens/home/personal/SettingsScreen',
    load: () => import('@/screens/home/personal/SettingsScreen'),
  },
  AllServices: {
    componentPath: 'src/screens/AllServicesScreen/index',
    // `componentPath` may end in `/index` where the import doesn't: the route test cuts that
    // ending off before it compares the two.
    load: () => import('@/screens/AllServicesScreen'),
  },
  ArrangeQuickAccess: {
    componentPath: 'src/screens/home/ArrangeQuickAccess/index',
    load: () => import('@/screens/home/ArrangeQuickAccess'),
  },
  Dravik: {
    componentPath: 'src/screens/DravikScreen/index',
    load: () => import('@/screens/DravikScreen'),
  },
});
