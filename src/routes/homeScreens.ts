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
  PersonalData: pendingScreen('src/screens/home/personal/PersonalData'),
  MyIdentity: pendingScreen('src/screens/home/personal/MyIdentity'),
  FamilyInfo: pendingScreen('src/screens/home/personal/FamilyInfo'),
  SettingsScreen: pendingScreen('src/screens/home/personal/SettingsScreen'),
  AllServices: pendingScreen('src/screens/AllServicesScreen/index'),
  ArrangeQuickAccess: pendingScreen('src/screens/home/ArrangeQuickAccess/index'),
  Dravik: pendingScreen('src/screens/DravikScreen/index'),
});
