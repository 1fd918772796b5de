import './src/platform/random'; // before all else: the log's cipher draws from it
import './src/platform/fonts';
import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { App } from './src/App';
import { push } from './src/platform/push';

push.setBackgroundHandler(async (message) => {
  console.log('Message handled in the background!', message);
});

// The practice site also lays out the component kit, at /kit.
if (process.env.EXPO_PUBLIC_GATEWAY && globalThis.location?.pathname.startsWith('/kit'))
  void import('./sandbox/kit/Kit').then(({ Kit }) => registerRootComponent(Kit));
else registerRootComponent(App);
