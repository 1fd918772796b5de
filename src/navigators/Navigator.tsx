import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { ChatFab } from '@/components/ChatFab';
import { navigationRef } from '@/context/navigation';
import { shield } from '@/platform/shield';
import { allScreens } from '@/routes';
import { findToken } from '@/services/auth/session';
import { ScreenWrapper } from './ScreenWrapper';

const Stack = createNativeStackNavigator();

/** The page that will follow the first one loads while that one asks the servers who the user is. */
async function preloadNext() {
  const next = (await findToken()) ? 'Home' : 'Login';
  await allScreens.find(({ name }) => name === next)?.preload();
}

/** Unknown until the first page has made room: that one has no buttons. */
let inFront: string | undefined;

/** Many pages have a button where the one before had another. */
function shieldNewPage(state?: NavigationState) {
  const { key } = state?.routes[state.index] ?? {};
  if (inFront && key !== inFront) shield();
  inFront = key;
}

/** Drawn once: whatever changes around it is no reason to draw every page again. */
export const Navigator = memo(() => (
  <NavigationContainer
    ref={navigationRef}
    onReady={() => void preloadNext().catch(() => {})}
    onStateChange={shieldNewPage}
    documentTitle={{ formatter: () => 'Tarvo Team' }}
  >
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
));
