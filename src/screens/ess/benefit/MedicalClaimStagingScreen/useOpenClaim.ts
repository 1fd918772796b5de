import { useState } from 'react';
import { useLoad, useSending } from '@/components/kit';
import { useApp } from '@/context';
import { alert } from '@/platform/alerts';
import { fetchOpenClaim, finishClaim, type MedicalClaimItem, removeClaimItem } from '@/services/ess/claims';
import { failureJson, failureText } from '@/utils/failure';
import { claimSubject } from '../claimSubject';

const toNotice = (failure: unknown) => [`terjadi kesalahan: ${failureText(failure)}`] as const;
const nothing: MedicalClaimItem[] = [];

/**
 * The open claim with what can be done to it. One thing is done at a time, even if the page is left and opened again meanwhile:
 * the claim must go up with exactly the receipts that the employee has decided on.
 */
export function useOpenClaim() {
  const nrp = useApp((app) => app.userData.nrp);
  const claim = useLoad(() => fetchOpenClaim(nrp), [nrp], {
    reloadsOnReturn: 'anew',
    retriesInPlace: true,
    onFailure: (failure) => alert(...toNotice(failure)),
  });

  const subject = claimSubject(claim.data?.id_claim);
  const removal = useSending({ servesAgain: true, subject });
  const deleteStagingClaim = (id: MedicalClaimItem['id']) =>
    void removal.send(() => removeClaimItem(id), {
      success: () => ['Deleting ....'],
      failure: toNotice,
      onSuccess([title]) {
        alert(title);
        void claim.reload();
      },
    });

  const { isLocked, isUnderway, send } = useSending({ subject });
  const [isTelling, setIsTelling] = useState(false);
  const handleFinish = () =>
    void send(() => finishClaim(claim.data?.id_claim), {
      success: (message) => ['Success', message],
      failure: (cause) => ['Oops!', failureJson(cause)],
      onFailure([title, text]) {
        setIsTelling(true); // until it has been read, nothing is sent again
        alert(title, text, [{ text: 'OK', onPress: () => setIsTelling(false) }]);
      },
    });

  const isLoading = claim.isLoading || removal.isSending;
  return {
    claim: { ...claim, isLoading },
    /** Those that are in view: nothing is done to others. */
    items: (!isLoading && !claim.hasFailed && claim.data?.item) || nothing,
    deleteStagingClaim,
    handleFinish,
    /** A receipt is being added or removed, or the claim sent, perhaps from another page. */
    isUnderway,
    isLocked: isLocked || isTelling || isUnderway,
  };
}
