/*
 * Registers an employee's account from four entries: NRP, email, password and site. The entries
 * live here, while RegisterForm and SiteDialog only show them and report changes. A press on the
 * button checks the entries, sends them together with the device id and tells the outcome in the
 * snackbar.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormPage, Text, useSending, useSnackbar } from '@/components/kit';
import { useApp } from '@/context';
import { device } from '@/platform/device';
import { keyboard } from '@/platform/keyboard';
import { submitRegistration } from '@/services/auth/accounts';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';
import { failureText } from '@/utils/failure';
import { Logo } from './Logo';
import { RegisterForm } from './RegisterForm';
import { SiteDialog } from './SiteDialog';

/** Where an employee opens an account. Its site is this page's own: the one to sign in at stays as it was. */
export function Register() {
  const appVersion = useApp((app) => app.app_version);
  const [nrp, setNrp] = useState('');
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  /** A public domain. */
  const [site, setSite] = useState('');
  // Kept apart from the site itself, so closing the dialog without a choice leaves the earlier
  // site in place.
  const [siteDialogVisible, setSiteDialogVisible] = useState(false);
  const { isSending, send } = useSending({ servesAgain: true });
  const { snackbar, show } = useSnackbar({ duration: 5000 });

  // Submits the registration. The checks run from top to bottom and the first gap ends the call,
  // so with NRP and password both empty only "NRP empty" is shown.
  async function login() {
    if (!nrp) return show('NRP empty');
    if (!email) return show('Email empty');
    if (!password) return show('Password empty');
    if (!site) return show('Site empty');
    // Comes after the checks, so a missing entry leaves the keyboard up for typing on.
    keyboard.dismiss();
    // The device id is read inside the function given to send, so that a failure there is reported
    // in the same way as a failed request.
    async function submit() {
      const deviceId = await device.getUniqueId();
      await submitRegistration(site, { nrp, deviceId, password, email });
      // Reached only once the request has succeeded. After a failure the entries stay as typed and
      // can be sent again.
      for (const empty of [setNrp, setEmail, setPassword, setSite]) empty('');
    }
    await send(submit, {
      success: () => ['Berhasil Register,silahkan Login'],
      failure: (cause) => [failureText(cause, '')],
      onSuccess: ([text]) => show(text),
      onFailure: ([text]) => show(text),
    });
  }

  return (
    <>
      <FormPage backgroundColor={colors.safeArea}>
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
          loading={isSending}
        />
        <AppVersion appVersion={appVersion} />
        <View style={styles.foot} />
      </FormPage>
      <SiteDialog
        siteDialogVisible={siteDialogVisible}
        hideSiteDialog={() => setSiteDialogVisible(false)}
        onChange={setSite}
      />
      {snackbar}
    </>
  );
}

const AppVersion = ({ appVersion }: { appVersion: string }) => (
  <View style={styles.versionBox}>
    <Text style={styles.version}>Ver {appVersion}</Text>
  </View>
);

const styles = StyleSheet.create({
  versionBox: { minHeight: 70, alignItems: 'center', justifyContent: 'flex-end' },
  version: { fontSize: 14, fontWeight: 'bold', color: tailwindColors.grey600 },
  /** Lets every field be scrolled clear of the keyboard. */
  foot: { height: 1000 },
});
