import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/kit/Button';
import { TextInput } from '@/components/kit/TextInput';
import { useHasLasted } from '@/components/useHasLasted';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { requestToken } from '@/context/requestToken';
import { alert } from '@/platform/alerts';
import { device } from '@/platform/device';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { failureText } from '@/utils/failure';
import { SlideUpDialog } from './SlideUpDialog';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** The password was right. The dialog may have been closed meanwhile. */
  onVerified: () => void;
};

/** Makes sure that the phone is in its owner's hands: the site is asked whether the password is the signed-in employee's. */
export function RecheckDialog({ visible, onClose, onVerified }: Props) {
  const navigation = useStack();
  const [password, setPassword] = useState('');
  const [isChecking, setIsChecking] = useState(false);
  const hasOpened = useHasLasted(visible, 300);
  const canSubmit = password !== '' && !isChecking;

  function close() {
    setPassword('');
    onClose();
  }

  async function handleSubmitRecheckPassword() {
    setIsChecking(true);
    try {
      const { userData, siteId } = appStore.getState();
      const deviceId = await device.getUniqueId();
      await requestToken({ nrp: userData.nrp, password, siteId: siteId ?? -1, deviceId });
      setPassword('');
      onVerified();
    } catch (failure) {
      if (navigation.isFocused()) alert(failureText(failure));
    }
    setIsChecking(false);
  }

  return (
    <SlideUpDialog
      visible={visible}
      onClose={close}
      icon="lock"
      iconColor={colors.primary}
      iconBackgroundColor={`${colors.primary}15`}
      title="Verify Your Identity"
      text="Enter your password to view sensitive information"
    >
      <TextInput
        key={String(hasOpened)} // Android raises no keyboard for a field that is focused while its window still opens
        autoFocus={hasOpened}
        value={password}
        onChangeText={setPassword}
        placeholder="Enter password"
        secureTextEntry
        autoCapitalize="none"
        returnKeyType="go"
        onSubmitEditing={canSubmit ? handleSubmitRecheckPassword : undefined}
      />
      <Button
        label="Continue"
        loading={isChecking}
        disabled={!canSubmit}
        onPress={handleSubmitRecheckPassword}
        backgroundColor={canSubmit || isChecking ? colors.primary : '#E0E0E0'}
        foregroundColor={canSubmit ? '#FFFFFF' : greys.hint}
        containerStyle={styles.button}
      />
    </SlideUpDialog>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 16, opacity: 1 } }); // its greys are the disabled look
