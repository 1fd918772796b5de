import { pendingScreen, routeTable } from './routeTable';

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
    load: () => import('@/navigators/HomeTabNavigator'),
    options: { useSafeArea: false },
  },
  Menu: pendingScreen('src/components/MenuContents'),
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
  AllServices: pendingScreen('src/screens/AllServicesScreen/index'),
  ArrangeQuickAccess: pendingScreen('src/screens/home/ArrangeQuickAccess/index'),
  Dravik: pendingScreen('src/screens/DravikScreen/index'),
});
