import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ChatFab } from '@/components/ChatFab';
import { navigationRef } from '@/context/navigation';
import { allScreens } from '@/routes';
import { ScreenWrapper } from './ScreenWrapper';

const Stack = createNativeStackNavigator();

export const Navigator = () => (
  <NavigationContainer ref={navigationRef} documentTitle={{ formatter: () => 'Tarvo Team' }}>
    <Stack.Navigator initialRouteName="AuthLoading">
      {allScreens.map(({ name, component: Screen, componentPath, options = { headerShown: false } }) => (
        <Stack.Screen key={name} name={name} options={options}>
          {(props) => (
            <ScreenWrapper useSafeArea={options.useSafeArea} componentPath={componentPath}>
              <Screen {...(props as { route: { params: unknown } })} />
            </ScreenWrapper>
          )}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
    <ChatFab />
  </NavigationContainer>
);
