import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/components/Text';
import { useKeyboardHeight } from '@/components/useKeyboardHeight';
import { useSnackbar } from '@/components/useSnackbar';
import { useApp } from '@/context';
import { device } from '@/platform/device';
import { keyboard } from '@/platform/keyboard';
import { submitRegistration } from '@/services/accounts';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';
import { failureText } from '@/utils/failure';
import { Logo } from './Logo';
import { RegisterForm } from './RegisterForm';
import { SiteDialog } from './SiteDialog';

/** Where an employee opens an account. Its site is this page's own: the one to sign in at stays as it was. */
export function Register() {
  const insets = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const appVersion = useApp((app) => app.app_version);
  const [nrp, setNrp] = useState('');
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  /** A public domain. */
  const [site, setSite] = useState('');
  const [siteDialogVisible, setSiteDialogVisible] = useState(false);
  const [loading, setLoading] = useState(false);
  const { snackbar, show } = useSnackbar({ duration: 5000 });

  function setEmpty(message: string) {
    show(message);
    setLoading(false);
  }

  async function login() {
    if (!nrp) return setEmpty('NRP empty');
    if (!email) return setEmpty('Email empty');
    if (!password) return setEmpty('Password empty');
    if (!site) return setEmpty('Site empty');
    keyboard.dismiss();
    setLoading(true);
    try {
      const deviceId = await device.getUniqueId();
      await submitRegistration(site, { nrp, deviceId, password, email });
      setEmpty('Berhasil Register,silahkan Login');
      for (const empty of [setNrp, setEmail, setPassword, setSite]) empty('');
    } catch (failure) {
      setEmpty(failureText(failure, ''));
    }
  }

  return (
    <View
      role="main"
      style={[styles.screen, { paddingTop: insets.top, paddingBottom: keyboardHeight || insets.bottom }]}
    >
      <StatusBar style="dark" />
      <ScrollView keyboardShouldPersistTaps="handled">
        <Logo />
        <RegisterForm
          nrp={nrp}
          setNrp={setNrp}
          email={email}
          setEmail={setEmail}
          password={password}
          setPassword={setPassword}
          site={site}
          showSiteDialog={() => setSiteDialogVisible(true)}
          login={login}
          loading={loading}
        />
        <AppVersion appVersion={appVersion} />
        <View style={styles.foot} />
      </ScrollView>
      <SiteDialog
        siteDialogVisible={siteDialogVisible}
        hideSiteDialog={() => setSiteDialogVisible(false)}
        onChange={setSite}
      />
      {snackbar}
    </View>
  );
}

const AppVersion = ({ appVersion }: { appVersion: string }) => (
  <View style={styles.versionBox}>
    <Text style={styles.version}>Ver {appVersion}</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.safeArea },
  versionBox: { minHeight: 70, alignItems: 'center', justifyContent: 'flex-end' },
  version: { fontSize: 14, fontWeight: 'bold', color: tailwindColors.grey600 },
  /** Lets every field be scrolled clear of the keyboard. */
  foot: { height: 1000 },
});
