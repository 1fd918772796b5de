/*
 * Shows the splash while `resume` finds out whether the remembered user can be signed in again,
 * then makes way for Home or Login. Both are reached with `replace`, so going back does not lead
 * to the splash. The answer has three forms: null for signed in, an empty string for nobody to
 * sign in, and any other text for a failure to show.
 */
import { Image } from 'expo-image';
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppVersion } from '@/components/AppVersion';
import { SplashBackground } from '@/components/SplashBackground';
import { Text } from '@/components/Text';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { endStart } from '@/utils/start';
import { loadAhead } from '../home/useDailyLoad';
import { resume } from './resume';

/** The gate through which every start and every sign-in passes. */
export function AuthLoading() {
  const navigation = useStack();
  const insets = useSafeAreaInsets();
  const version = useApp((app) => app.app_version);
  const systemVersion = useApp((app) => app.app_system_version);

  // Should the effect run again, `resume` begins a newer run, and the older one may then answer
  // with an empty string. Without `isShown` that answer would open Login over the newer run.
  useEffect(() => {
    let isShown = true;
    void resume().then((errorMessage) => {
      if (!isShown) return;
      // Compared with null and not by truthiness, because the empty string means Login too.
      if (errorMessage === null) {
        loadAhead();
        setTimeout(() => navigation.replace('Home')); // or the request leaves only once the page has been drawn
      } else {
        // Only the way to Login ends the start here. An empty message is left out, so Login then
        // opens without params.
        endStart();
        navigation.replace('Login', errorMessage ? { errorMessage } : undefined);
      }
    });
    // Leaving does not stop the requests; it only makes their outcome count for nothing here.
    return () => {
      isShown = false;
    };
  }, [navigation]);

  return (
    <View role="main" style={styles.screen}>
      <StatusBar style="light" />
      <SplashBackground />
      <Image
        source={require('@/assets/image/logo.png')}
        accessibilityLabel="Tarvo Team"
        style={[styles.logo, { marginTop: insets.top + 56 }]}
      />
      <View style={[styles.foot, { paddingBottom: insets.bottom + 12 }]}>
        <ActivityIndicator size="large" color="#fff" accessibilityLabel="Loading" />
        <Text style={styles.loading}>Loading</Text>
        <AppVersion version={version} systemVersion={systemVersion} textColor="#FFFFFF" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'space-between', backgroundColor: '#1b1411' },
  logo: { width: 80, height: 80 },
  foot: { alignItems: 'center' },
  loading: {
    marginTop: 12,
    fontSize: 16,
    fontWeight: 'bold',
    letterSpacing: 4,
    textTransform: 'uppercase',
    color: '#fff',
    textShadowColor: '#000000b3',
    textShadowRadius: 4,
    textShadowOffset: { width: 0, height: 1 },
  },
});
