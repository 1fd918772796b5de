/*
 * Sends the batch through underway and turns both success and failure into an Outcome. The page
 * that is still open shows that outcome itself, and useLateNotice speaks up only after it has
 * gone.
 */
import { useEffect, useRef, useState } from 'react';
import { appStore, useApp } from '@/context';
import { underway, useIsUnderway } from '@/context/underway';
import { TAR_DECISIONS } from '@/context/useGetGlList';
import { publicNameOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { events } from '@/platform/events';
import { decideTars, type TarDecision } from '@/services/approval/technicalReports';
import { afterSending, isInDoubt } from '@/services/http';
import { describeFailure, failureText } from '@/utils/failure';

type Outcome = { success: boolean; data?: unknown; message: string };

/**
 * Sends decisions on technical analysis reports. It never throws: the outcome says how it went, and an alert tells whoever has
 * left the page meanwhile.
 */
export function useUpdateBulkGl() {
  const publicName = useApp(publicNameOf);
  // Follows the same key that updateBulkGl hands to underway, not a state of this hook.
  const loading = useIsUnderway(TAR_DECISIONS);
  const [error, setError] = useState<string>();
  const tellWhoHasLeft = useLateNotice();

  async function updateBulkGl(body: { taReports: TarDecision[] }): Promise<Outcome> {
    // Taken before the request, to be compared with whoever is signed in when the answer comes.
    const { nrp } = appStore.getState().userData;
    setError(undefined);
    try {
      const data = await underway(() => decideTars(publicName, body), TAR_DECISIONS);
      tellWhoHasLeft(nrp, 'Terima kasih!', 'Approval telah berhasil terkirim ke sistem', true);
      return { success: true, data, message: 'Bulk GL update successful' };
    } catch (failure) {
      console.error('Error updating bulk GL:', describeFailure(failure));
      const message = failureText(afterSending(failure), 'Failed to update bulk GL');
      setError(message);
      // After a success the lists are always news, after a failure only if isInDoubt says so.
      tellWhoHasLeft(nrp, 'Oops!', message, isInDoubt(failure));
      return { success: false, message };
    }
  }
  return { updateBulkGl, loading, error };
}

function useLateNotice() {
  // A ref, as an answer that comes after unmounting must see the present value and not the one of
  // an old render.
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  /** `isNews`: the lists may offer what has been decided. */
  return (nrp: string, title: string, text: string, isNews: boolean) => {
    // Silent while the page is open, and also when another user has signed in since.
    if (isOpen.current || appStore.getState().userData.nrp !== nrp) return;
    // The event goes out when OK is pressed, not when the alert appears.
    const announce = () => isNews && events.emit('form:arrivedLate', TAR_DECISIONS);
    alert(title, text, [{ text: 'OK', onPress: announce }]);
  };
}
