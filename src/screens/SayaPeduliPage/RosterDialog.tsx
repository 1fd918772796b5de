import { StyleSheet } from 'react-native';
import { StyledButton, Text } from '@/components/kit';
import { PickerDialog } from '@/components/older/recordPicker/PickerDialog';
import { RosterList } from '@/components/older/recordPicker/RosterList';
import { appStore } from '@/context';
import { navigationRef } from '@/context/navigation';
import { alertFailure } from '@/platform/alerts';
import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import type { RosterRecord } from '@/services/operation/crew';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

/** Leaves nothing on the phone, and no page open for the next user. */
async function signOut() {
  await storage.clear();
  await secureStore.remove('biometric_password').catch(() => {}); // nothing would ask for it any more
  const app = appStore.getState();
  app.clearUserData();
  app.resetOprData();
  app.setLoggedIn(false);
  navigationRef.resetRoot({ routes: [{ name: 'AuthLoading' }] });
}

type Props = {
  visible: boolean;
  roster?: RosterRecord;
  onChoose: (roster?: RosterRecord) => void;
  onClose: () => void;
  /** Closes it too, and takes the choice back. */
  onCancel: () => void;
};

export const RosterDialog = ({ visible, roster, onChoose, onClose, onCancel }: Props) => (
  <PickerDialog visible={visible} title="Pilih Kegiatan" canConfirm={roster !== undefined} onClose={onClose}>
    <RosterList val={roster} onSet={onChoose} onLogout={() => void signOut().catch(alertFailure)} />
    <StyledButton rippleColor={colors.almostTransparentBlack} onPress={onCancel} style={styles.cancel}>
      <Text style={styles.label}>Cancel</Text>
    </StyledButton>
  </PickerDialog>
);

const styles = StyleSheet.create({
  cancel: { minHeight: 48, marginHorizontal: 12, borderRadius: 12 },
  label: { fontSize: 16, fontWeight: '600', color: greys.text },
});
