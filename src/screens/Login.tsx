import type { StaticScreenProps } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppVersion } from '@/components/AppVersion';
import { Text } from '@/components/Text';
import { useApp } from '@/context';

/** Holds the place of the sign-in page, and tells why a remembered sign-in ended. */
export default function Login({ route }: StaticScreenProps<{ errorMessage: string } | undefined>) {
  const insets = useSafeAreaInsets();
  const version = useApp((app) => app.app_version);
  const systemVersion = useApp((app) => app.app_system_version);
  return (
    <View role="main" style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <View style={styles.notice}>
        <Image source={require('@/assets/image/logo.png')} accessibilityLabel="Tarvo Team" style={styles.logo} />
        <Text role="heading" style={styles.title}>
          Masuk
        </Text>
        <Text style={styles.text}>Halaman ini sedang disiapkan.</Text>
        {route.params && (
          <Text role="alert" style={styles.error}>
            {route.params.errorMessage}
          </Text>
        )}
      </View>
      <AppVersion version={version} systemVersion={systemVersion} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, padding: 32 },
  logo: { width: 80, height: 80, marginBottom: 12 },
  title: { fontSize: 22, fontWeight: '700', color: '#111827' },
  text: { fontSize: 15, color: '#4b5563' },
  error: { padding: 14, borderRadius: 10, fontSize: 14, lineHeight: 20, color: '#771d1d', backgroundColor: '#fde8e8' },
});
