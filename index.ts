import './src/platform/random'; // before all else: the log's cipher draws from it
import './src/platform/fonts';
import 'react-native-gesture-handler';
import 'expo';
import './src/App'; // like those above, at once: what is imported by name runs when it is first used
import { registerRootComponent } from 'expo';
import { App } from './src/App';
import { isInForeground } from './src/platform/foreground';
import { push } from './src/platform/push';
import { resumeAhead } from './src/screens/authLoading/resume';
import { noteTimeZone } from './src/screens/home/useLocalTime';
import { whenIdle } from './src/utils/start';

push.setBackgroundHandler(async (message) => {
  console.log('Message handled in the background!', message);
});

// The practice site also lays out the component kit, at /kit.
if (process.env.EXPO_PUBLIC_GATEWAY && globalThis.location?.pathname.startsWith('/kit'))
  void import('./sandbox/kit/Kit').then(({ Kit }) => registerRootComponent(Kit));
else {
  registerRootComponent(App);
  if (isInForeground()) resumeAhead(); // a push message starts this file too, without any screen
  whenIdle(() => noteTimeZone());
}
