/*
 * Registers an application with a single screen that shows one word, inside the navigation,
 * gesture and safe-area wrappers. The bench's Metro settings put it in place of `./index.ts` for
 * the `empty` variant, whose opening time the others are divided by.
 */
import 'react-native-gesture-handler';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { StyleSheet, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

const Stack = createNativeStackNavigator();
/**
 * The bench waits for `[role=heading]`; without this role, timing the variant would never end.
 */
const Word = () => <Text role="heading">Halo</Text>;

/** The least that an application on the same packages can be. */
registerRootComponent(() => (
  <GestureHandlerRootView style={styles.fill}>
    <SafeAreaProvider>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Word" component={Word} options={{ headerShown: false }} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  </GestureHandlerRootView>
));

const styles = StyleSheet.create({ fill: { flex: 1 } });
