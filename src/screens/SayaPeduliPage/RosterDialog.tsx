import { PickerDialog } from '@/components/older/recordPicker/PickerDialog';
import { RosterList } from '@/components/older/recordPicker/RosterList';
import { appStore } from '@/context';
import { navigationRef } from '@/context/navigation';
import { alertFailure } from '@/platform/alerts';
import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import type { RosterRecord } from '@/services/operation/crew';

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
  <PickerDialog
    visible={visible}
    title="Pilih Kegiatan"
    canConfirm={roster !== undefined}
    onClose={onClose}
    onCancel={onCancel}
  >
    <RosterList val={roster} onSet={onChoose} onLogout={() => void signOut().catch(alertFailure)} />
  </PickerDialog>
);
