/*
 * Declares the five tabs, in the order in which the custom bar shows their buttons. Label and icon
 * travel as screen options: `tab` packs them, and the bar reads them back from the descriptors by
 * route key.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type GlyphName, Icon } from '@/components/kit/Icon';
import { AdmOprTab } from '@/screens/home/AdmOprTab';
import { EssTab } from '@/screens/home/EssTab';
import { Home } from '@/screens/home/Home';
import { ProfileTab } from '@/screens/home/ProfileTab';
import { SapTab } from '@/screens/home/SapTab';
import { CustomTabBar } from './CustomTabBar';

const Tab = createBottomTabNavigator();

/**
 * The label has to stay a string, because the bar shows the route's name in place of anything
 * else.
 */
const tab = (label: string, icon: GlyphName) => ({
  tabBarLabel: label,
  // The bar passes `focused` too, but the colour it hands over already tells that.
  tabBarIcon: ({ color, size }: { color: string; size: number }) => <Icon name={icon} color={color} size={size} />,
});

/** Where every signed-in employee lands. */
export function HomeTabNavigator() {
  return (
    <Tab.Navigator tabBar={(props) => <CustomTabBar {...props} />} screenOptions={{ headerShown: false }}>
      <Tab.Screen name="HomeTab" component={Home} options={tab('Home', 'home')} />
      <Tab.Screen name="AdmOprTab" component={AdmOprTab} options={tab('ADM & OPR', 'bulldozer')} />
      <Tab.Screen name="SapTab" component={SapTab} options={tab('SAP', 'target')} />
      <Tab.Screen name="EssTab" component={EssTab} options={tab('ESS', 'shopping')} />
      <Tab.Screen name="ProfileTab" component={ProfileTab} options={tab('Profile', 'account-circle')} />
    </Tab.Navigator>
  );
}

export default HomeTabNavigator;
