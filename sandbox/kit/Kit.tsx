/*
 * Builds the whole sandbox app around one table of pages. The table's keys become the screen
 * names, the link paths and the entries of the contents page, so adding a page there is enough to
 * make it reachable in all three ways. The told messages, the shield and the alert host are
 * rendered beside the navigation container, not in a screen, so they stay mounted while pages
 * change.
 */
import { NavigationContainer, type NavigationProp, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AlertHost } from '@/components/AlertHost';
import { MenuList, PageContainer } from '@/components/kit';
import { Shield } from '@/components/Shield';
import { Charts } from './Charts';
import { ChatAssistant } from './ChatAssistant';
import { Controls } from './Controls';
import { Downloads } from './Downloads';
import { Feedback } from './Feedback';
import { Form } from './Form';
import { Keypad } from './Keypad';
import { OlderOperation } from './OlderOperation';
import {
  OlderDar,
  OlderDarHistory,
  OlderFitToWork,
  OlderLeaveSite,
  OlderLeaveSiteHistory,
  OlderMoveActivity,
  OlderProductivity,
  OlderStart,
  OlderStopOperation,
  SelectUnit,
} from './OlderPages';
import { OlderProduction } from './OlderProduction';
import { OlderViews } from './OlderViews';
import { OlderWidgets } from './OlderWidgets';
import { Operation } from './Operation';
import { Page } from './Page';
import { Pickers } from './Pickers';
import { RecordPickers } from './RecordPickers';
import { SafetyWidgets } from './SafetyWidgets';
import { Sheets } from './Sheets';
import { Tables } from './Tables';
import { Told } from './tell';
import { Widgets } from './Widgets';

/** One page a group of pieces, at /kit/<name>. */
const pages = {
  Page,
  Form,
  Controls,
  Sheets,
  Tables,
  Charts,
  ChatAssistant,
  Downloads,
  OlderViews,
  Pickers,
  RecordPickers,
  Keypad,
  Widgets,
  Feedback,
  Operation,
  OlderWidgets,
  SafetyWidgets,
  OlderOperation,
  OlderProduction,
  OlderFitToWork,
  OlderStart,
  OlderMoveActivity,
  OlderDar,
  OlderDarHistory,
  OlderStopOperation,
  OlderLeaveSite,
  OlderLeaveSiteHistory,
  OlderProductivity,
  SelectUnit,
};

/**
 * Created once at module level: a navigator made during a render would be a new component type
 * each time, and its screens would lose their state.
 */
const Stack = createNativeStackNavigator();
/**
 * Derives a path from each page's name, so OlderDar opens at kit/olderdar. Lowercasing means that
 * two names differing only in case would share a path. These entries are spread after Home in the
 * linking config, so a page must not be called Home or it would replace the contents page's path.
 */
const screens = Object.fromEntries(Object.keys(pages).map((name) => [name, `kit/${name.toLowerCase()}`]));

/** Lays out the component kit in its states: to look at, to try, and for the journeys. */
export const Kit = () => (
  <GestureHandlerRootView style={styles.fill}>
    <SafeAreaProvider>
      <StatusBar style="dark" />
      <NavigationContainer linking={{ prefixes: [], config: { screens: { Home: 'kit', ...screens } } }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          {/* So called because the older pages lead back to "Home". */}
          <Stack.Screen name="Home" component={Contents} />
          {Object.entries(pages).map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <Told />
      <Shield />
      <AlertHost />
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

/**
 * Lists the pages in the order of the table, since object keys that are not numbers keep their
 * insertion order. It has no back handler, being the first screen of the stack.
 */
function Contents() {
  // The loose type accepts any string as a screen name, so the compiler does not check the names;
  // they hold because the menu and the screens are made from the same keys.
  const { navigate } = useNavigation<NavigationProp<Record<string, undefined>>>();
  return (
    <PageContainer title="Component kit">
      <View style={styles.list}>
        <MenuList
          items={Object.keys(pages).map((name) => ({
            label: name,
            icon: 'puzzle-outline',
            // The label doubles as the route name, so changing the label's wording here must not
            // change what is passed to navigate.
            onPress: () => navigate(name),
            show: true,
          }))}
        />
      </View>
    </PageContainer>
  );
}

/**
 * Without the flex the gesture root would shrink to its content and the screens would have no
 * height to fill.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, list: { padding: 16 } });
