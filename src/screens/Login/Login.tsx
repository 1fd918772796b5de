import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppVersion } from '@/components/AppVersion';
import { FormPage } from '@/components/FormPage';
import { useKeyboardHeight } from '@/components/useKeyboardHeight';
import { useSnackbar } from '@/components/useSnackbar';
import { appStore, useApp } from '@/context';
import { type PageProps, useStack } from '@/context/navigation';
import { offeredSites } from '@/context/useSites';
import { keyboard } from '@/platform/keyboard';
import { saveBiometricCredentials } from '@/services/auth/biometrics';
import { useBiometricSupport } from '@/services/auth/useBiometricSupport';
import { failureText } from '@/utils/failure';
import { BiometricButton } from './BiometricButton';
import { LoginForm } from './LoginForm';
import { Logo } from './Logo';
import { SiteDialog } from './SiteDialog';
import { unlockCredentials } from './unlockCredentials';
import { useSignIn } from './useSignIn';

/** The page of signing in. `errorMessage` tells why a remembered sign-in ended. */
export function Login({ route }: PageProps<'Login'>) {
  const navigation = useStack();
  const isTyping = useKeyboardHeight() > 0;
  const version = useApp((app) => app.app_version);
  const systemVersion = useApp((app) => app.app_system_version);
  const [nrp, setNrp] = useState('');
  const [password, setPassword] = useState('');
  const { snackbar, show } = useSnackbar({ message: route.params?.errorMessage });
  const [siteDialogVisible, setSiteDialogVisible] = useState(false);
  const { loading, signIn, cancelLogin } = useSignIn();
  const biometrics = useBiometricSupport();

  const isUnlocking = useRef(false);
  const showFailure = (failure: unknown) => show(failureText(failure));

  function loginWithCredentials() {
    const app = appStore.getState();
    if (!nrp) return show('NRP empty');
    if (app.siteId === null || !offeredSites(app)[app.siteId]) return show('Site empty');
    if (app.isPublicNetwork === null) return show('Network type empty');
    keyboard.dismiss();
    void signIn(
      { nrp, password, siteId: app.siteId },
      {
        onAccepted: async () => {
          if (biometrics.isAvailable && biometrics.isEnabled) await saveBiometricCredentials(nrp, password);
        },
        onFailure(failure) {
          showFailure(failure);
          if ((failure as { status?: unknown }).status !== 401) return;
          setNrp('');
          setPassword('');
        },
      },
    );
  }

  async function handleBiometricLogin() {
    if (isUnlocking.current) return; // the second tap of two would end the first one's prompt
    isUnlocking.current = true;
    try {
      const credentials = await unlockCredentials(biometrics.typeName);
      if (!navigation.isFocused()) return; // a running sign-in has led on meanwhile
      appStore.getState().setSite(credentials.siteId);
      void signIn(credentials, { onFailure: showFailure });
    } catch (failure) {
      showFailure(failure);
    } finally {
      isUnlocking.current = false;
    }
  }

  return (
    <>
      <FormPage backgroundColor="#F9FAFB" contentContainerStyle={styles.content}>
        <View style={styles.middle}>
          <Logo />
          <LoginForm
            nrp={nrp}
            setNrp={setNrp}
            password={password}
            setPassword={setPassword}
            login={loginWithCredentials}
            loading={loading}
            onCancel={cancelLogin}
            showSiteDialog={() => setSiteDialogVisible(true)}
          />
          {biometrics.isAvailable && (
            <BiometricButton
              typeName={biometrics.typeName}
              icon={biometrics.sensorIcon}
              isEnabled={biometrics.isEnabled}
              onPress={handleBiometricLogin}
            />
          )}
        </View>
        {!isTyping && <AppVersion version={version} systemVersion={systemVersion} />}
      </FormPage>
      <SiteDialog siteDialogVisible={siteDialogVisible} hideSiteDialog={() => setSiteDialogVisible(false)} />
      {snackbar}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 20 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, paddingTop: 16 },
});
