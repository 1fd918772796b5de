/*
 * Lists the account settings: the password, biometric login and the question about deleting the
 * account. `isEnrolling` and `isDeleting` each open a dialog over the page, while the biometric
 * state itself comes from `useBiometricSupport`. Switching biometrics on goes through
 * `EnrolmentSheet`, which reports back by `onEnrolled`; switching them off happens directly in
 * `handleBiometricToggle`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Switch } from 'react-native';
import { type MenuItem, MenuList } from '@/components/kit/MenuList';
import { PageContainer } from '@/components/kit/PageContainer';
import { useStack } from '@/context/navigation';
import { disableBiometric } from '@/services/auth/biometrics';
import { useBiometricSupport } from '@/services/auth/useBiometricSupport';
import { greys } from '@/theme/greys';
import { DialogChoice } from './DialogChoice';
import { EnrolmentSheet } from './EnrolmentSheet';
import { SlideUpDialog } from './SlideUpDialog';

export function SettingsScreen() {
  const navigation = useStack();
  const { isAvailable, typeName, sensorIcon, isEnabled, setIsEnabled } = useBiometricSupport();
  const [isEnrolling, setIsEnrolling] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);

  const handleChangePassword = () => navigation.navigate('ChangePassword');
  // `value` is the wanted state, not the present one. True only opens the enrolment sheet, and the
  // switch, bound to `isEnabled`, stays off until `onEnrolled` sets it. False waits for
  // `disableBiometric` and changes the flag only on success, so otherwise the switch still shows
  // on.
  async function handleBiometricToggle(value: boolean) {
    if (value) return setIsEnrolling(true);
    const { success } = await disableBiometric();
    if (success) setIsEnabled(false);
  }
  const closeDeleteDialog = () => setIsDeleting(false);

  // An entry whose `show` is false is left out where the list is rendered; that is how the
  // biometric row disappears when `isAvailable` is false. The key there is `icon`, so no two
  // entries may share one, and `sensorIcon` has to differ from 'lock-check' and 'delete'.
  const entries: MenuItem[] = [
    {
      label: 'Ubah Password',
      icon: 'lock-check',
      iconColor: '#2196F3',
      iconBackgroundColor: '#E3F2FD',
      onPress: handleChangePassword,
      show: true,
    },
    {
      label: `Login dengan ${typeName}`,
      description: `Gunakan ${typeName} untuk login`,
      icon: sensorIcon,
      iconColor: '#4CAF50',
      iconBackgroundColor: '#E8F5E9',
      // A tap on the row brings no new value, so it asks for the opposite of the current one,
      // whereas the switch hands over the value it was moved to. With `isEnabled` true, both call
      // the handler with false.
      onPress: () => void handleBiometricToggle(!isEnabled),
      control: (
        <Switch
          accessibilityLabel={`Login dengan ${typeName}`}
          value={isEnabled}
          onValueChange={(value) => void handleBiometricToggle(value)}
          trackColor={{ false: '#E0E0E0', true: '#81C784' }}
          thumbColor={isEnabled ? '#4CAF50' : '#f4f3f4'}
          {...{ activeThumbColor: '#4CAF50' }} // what the browser's switch reads in its place
        />
      ),
      show: isAvailable,
    },
    {
      label: 'Hapus Akun',
      labelColor: '#F44336',
      icon: 'delete',
      iconColor: '#F44336',
      iconBackgroundColor: '#FFEBEE',
      onPress: () => setIsDeleting(true),
      show: true,
    },
  ];

  return (
    <PageContainer
      title="Settings"
      subtitle="Manage your account settings"
      onBack={navigation.goBack}
      pageBackgroundColor={greys.fill}
    >
      <ScrollView contentContainerStyle={styles.rows}>
        {entries.map((entry) => entry.show && <MenuList key={entry.icon} items={[entry]} />)}
      </ScrollView>

      <EnrolmentSheet
        visible={isEnrolling}
        icon={sensorIcon}
        typeName={typeName}
        onClose={() => setIsEnrolling(false)}
        onEnrolled={() => setIsEnabled(true)}
      />
      <SlideUpDialog
        visible={isDeleting}
        onClose={closeDeleteDialog}
        icon="alert-circle-outline"
        iconColor="#F44336"
        iconBackgroundColor="#FFEBEE"
        title="Hapus Akun"
        text="Apakah anda yakin ingin menghapus akun? Tindakan ini tidak dapat dibatalkan."
      >
        {/* No server deletes accounts yet: both answers only close the question. */}
        <DialogChoice label="Hapus" color="#F44336" onPress={closeDeleteDialog} onCancel={closeDeleteDialog} />
      </SlideUpDialog>
    </PageContainer>
  );
}

export default SettingsScreen;

const styles = StyleSheet.create({ rows: { gap: 12, padding: 16 } });
