import './src/platform/random'; // before all else: the log's cipher draws from it
import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { App } from './src/App';
import { push } from './src/platform/push';

push.setBackgroundHandler(async (message) => {
  console.log('Message handled in the background!', message);
});

registerRootComponent(App);
