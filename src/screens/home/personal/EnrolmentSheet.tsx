/*
 * Collects a site, a number and a password, and stores them on the phone for signing in with its
 * sensor. The sheet shows either the form or the list of sites. Enrolling asks for the sensor
 * first, then saves the credentials, then switches the feature on, and a step that fails stops the
 * rest. While this runs the sheet can't be closed.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type GlyphName, Icon } from '@/components/kit/Icon';
import { TextInput } from '@/components/kit/TextInput';
import { appStore } from '@/context';
import { useSites } from '@/context/useSites';
import { keyboard } from '@/platform/keyboard';
import { authenticateWithBiometrics, enableBiometric, saveBiometricCredentials } from '@/services/auth/biometrics';
import { greys } from '@/theme/greys';
import { DialogChoice } from './DialogChoice';
import { SiteList } from './SiteList';
import { SlideUpDialog } from './SlideUpDialog';

type Props = {
  visible: boolean;
  icon: GlyphName;
  /** What the phone's sensor is called. */
  typeName: string;
  onClose: () => void;
  onEnrolled: () => void;
};

/**
 * A site is a position in the list of sites; without a signed-in site the first one is taken.
 */
const signedInSite = () => appStore.getState().siteId ?? 0;

/** Asks what the phone's sensor is to sign in with. The server sees it at the first such sign-in. */
export function EnrolmentSheet({ visible, icon, typeName, onClose, onEnrolled }: Props) {
  const sites = useSites();
  // The function itself is passed, so React calls it for the first render alone and later renders
  // keep the user's choice.
  const [siteId, setSiteId] = useState(signedInSite);
  const [isChoosingSite, setIsChoosingSite] = useState(false);
  const [nrp, setNrp] = useState('');
  const [password, setPassword] = useState('');
  // A ref and not state: a second press must see the change at once, before the next render.
  const isBusy = useRef(false);

  /** The chosen site stays for the next try. */
  function cancel() {
    if (isBusy.current) return; // it would be enrolled all the same
    setNrp('');
    setPassword('');
    onClose();
  }
  function dismiss() {
    // `cancel` checks this too, but the site would already have been reset by then.
    if (isBusy.current) return;
    // Unlike `cancel`, this also drops the chosen site and returns to the signed-in one.
    setSiteId(signedInSite());
    cancel();
  }

  // True when all three steps succeed. Nothing is saved before the sensor has accepted the user,
  // and the feature is not switched on without saved credentials.
  async function store() {
    const prompt = await authenticateWithBiometrics(`Verifikasi ${typeName} untuk mengaktifkan login biometric`);
    if (!prompt.success) return false;
    const saved = await saveBiometricCredentials(nrp, password, siteId);
    return saved.success && (await enableBiometric()).success;
  }
  async function enrol() {
    // An empty field ends the attempt silently, with the form left as it is.
    if (!nrp || !password || isBusy.current) return;
    isBusy.current = true;
    const isEnrolled = await store();
    // This must come before `dismiss`, which returns without doing anything while the sheet is
    // busy.
    isBusy.current = false;
    // After a failure the sheet stays open with its fields filled, ready for another try.
    if (!isEnrolled) return;
    onEnrolled();
    setIsChoosingSite(false);
    dismiss();
  }

  return (
    <SlideUpDialog
      visible={visible}
      onClose={dismiss}
      icon={icon}
      iconColor="#4CAF50"
      iconBackgroundColor="#E8F5E9"
      title={`Aktifkan ${typeName}`}
      text={`Masukkan kredensial Anda untuk mengaktifkan login ${typeName}. Kredensial akan disimpan dengan aman di perangkat ini.`}
    >
      {isChoosingSite ? (
        <SiteList
          sites={sites}
          selected={siteId}
          onSelect={(position) => {
            // `SiteList` reports a position, which is also what `saveBiometricCredentials`
            // receives.
            setSiteId(position);
            setIsChoosingSite(false);
          }}
          onBack={() => setIsChoosingSite(false)}
        />
      ) : (
        <View style={styles.form}>
          <TextInput
            value={sites[siteId]?.name ?? ''}
            placeholder="Select Site"
            readOnly
            onPress={() => {
              // The list takes the form's place and has no use for the keyboard that a field may
              // have left open.
              keyboard.dismiss();
              setIsChoosingSite(true);
            }}
            suffix={<Icon name="chevron-down" color={greys.muted} />}
          />
          <TextInput value={nrp} onChangeText={setNrp} placeholder="NRP" keyboardType="numeric" autoCapitalize="none" />
          <TextInput
            value={password}
            onChangeText={setPassword}
            placeholder="Password"
            secureTextEntry
            autoCapitalize="none"
            returnKeyType="go"
            onSubmitEditing={() => void enrol()}
          />
          <DialogChoice label="Aktifkan" color="#4CAF50" onPress={() => void enrol()} onCancel={cancel} />
        </View>
      )}
    </SlideUpDialog>
  );
}

const styles = StyleSheet.create({ form: { gap: 12 } });
