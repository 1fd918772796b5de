/*
 * Lets the employee pick a roster in a dialog, or sign out from there. The choice is held by the
 * parent, and confirming is possible once there is one.
 */
import { PickerDialog, RosterList } from '@/components/kit';
import { endSession } from '@/context/useLogout';
import { alertFailure } from '@/platform/alerts';
import { secureStore } from '@/platform/secureStore';
import { forgetUser } from '@/services/auth/session';
import type { RosterRecord } from '@/services/operation/crew';

/**
 * The order counts: if `forgetUser` fails, the session isn't ended and the caller shows the
 * failure. A failure to remove the stored password is ignored, so it can't hold up the end of the
 * session.
 */
async function signOut() {
  await forgetUser();
  await secureStore.remove('biometric_password').catch(() => {}); // nothing would ask for it any more
  endSession('AuthLoading');
}

type Props = {
  visible: boolean;
  roster?: RosterRecord;
  /**
   * Called on choosing in the list, while the dialog is still open.
   */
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
