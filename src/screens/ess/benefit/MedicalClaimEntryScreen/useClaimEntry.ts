/*
 * Holds what is typed and chosen for one receipt and loads what each choice calls for: the form
 * first, the sub-claims and relations once there is a kind, the patient once there is a relation.
 * A choice goes through the functions of claimEntry.ts, which return new entries, and the fresh
 * option in them restarts the loads that list it. What has arrived is gathered in `known`; the
 * parts to send and the limit check are worked out from it at each render, and sending needs both
 * to agree.
 */
import { useState } from 'react';
import { useLoad, useMistake, useSending } from '@/components/kit';
import { useApp } from '@/context';
import { alert } from '@/platform/alerts';
import { addClaimItem, fetchClaimForm, fetchPatient, fetchRelations, fetchSubClaims } from '@/services/ess/claims';
import { _getTanggal } from '@/utils/date';
import { describeFailure, failureText } from '@/utils/failure';
import type { ServerOption } from '@/utils/serverOption';
import { claimSubject } from '../claimSubject';
import {
  type ClaimEntries,
  chooseKind,
  chooseRelation,
  chooseSubClaim,
  exceedsLimits,
  hasSubClaims,
  maxClaimOf,
  nilaiClaimOf,
  toSubmission,
} from './claimEntry';

const warnOf = (what: string) => (failure: unknown) =>
  console.warn(`Failed to load ${what}:`, describeFailure(failure));

/** The entries of a receipt, with what the site offers for them. Lists and names of an earlier choice never arrive. */
export function useClaimEntry() {
  const nrp = useApp((app) => app.userData.nrp);
  const isPublicNetwork = useApp((app) => Boolean(app.isPublicNetwork));
  const [entries, setEntries] = useState<ClaimEntries>(() => ({ tglBerobat: _getTanggal(new Date()) }));
  const { option: kind, relation } = entries.kind ?? {};

  const [errorMessage, setErrorMessage] = useState('');
  const form = useLoad(() => fetchClaimForm(nrp), [nrp], {
    onFailure: (failure) => setErrorMessage(failureText(failure, 'Something went wrong!')),
  });
  const { data: offer } = form;

  // A kind without sub-claims resolves to nothing without a request.
  const getSubClaimData = async () => (kind && hasSubClaims(kind) ? fetchSubClaims(nrp, kind.code) : undefined);
  const subClaims = useLoad(getSubClaimData, [nrp, kind], { onFailure: warnOf('the sub-claims') });

  // Needs the form as well as the kind, so it runs again when either changes.
  const getHubunganData = async () => kind && offer && fetchRelations(nrp, kind.code, offer);
  const relations = useLoad(getHubunganData, [nrp, kind, offer], { onFailure: warnOf('the relations') });

  const getPasienData = async () => relation && fetchPatient(nrp, relation.code);
  const patient = useLoad(getPasienData, [nrp, relation], { onFailure: warnOf('the patient') });

  /** The same one chosen again counts as a new choice, and asks anew. */
  const by = (choose: typeof chooseKind) => (option: ServerOption) =>
    setEntries((entries) => choose(entries, { ...option }));

  // For toSubmission `undefined` means still on its way. A load that ended without data therefore
  // becomes [] or "", or the entry would wait for it without end.
  const known = offer && {
    form: offer,
    subClaims: subClaims.isLoading ? undefined : (subClaims.data ?? []),
    patient: patient.isLoading ? undefined : (patient.data ?? ''),
    isPublicNetwork,
  };
  const submission = known && toSubmission(entries, known);
  const isTooMuch = known !== undefined && exceedsLimits(entries, known);
  const { scroll, show, markOf } = useMistake(isTooMuch ? 'nilaiClaim' : undefined);
  const { isSending, isUnderway, send } = useSending({ subject: claimSubject(offer?.id_claim) });
  // Missing parts are reported before the limit. With a fixed amount of 500000 and 600000 typed,
  // the second alert appears and its OK calls `show`.
  function handleKirim() {
    if (!submission) return alert('Oops!', 'Lengkapi isian.');
    if (isTooMuch) return alert('Oops!', 'Nilai claim melebihi batas maks.', [{ text: 'OK', onPress: show }]);
    void send(() => addClaimItem(submission), { success: (message) => ['Success', message] });
  }

  return {
    form,
    errorMessage,
    entries,
    // Replaces whole fields without clearing what depends on them. A kind, sub-claim or relation
    // goes through its own function below, which also drops the outdated name or amount.
    enter: (change: Partial<ClaimEntries>) => setEntries((entries) => ({ ...entries, ...change })),
    subClaims,
    relations,
    chooseKind: by(chooseKind),
    chooseSubClaim: by(chooseSubClaim),
    chooseRelation: by(chooseRelation),
    maxClaim: maxClaimOf(entries, subClaims.data),
    nilaiClaim: nilaiClaimOf(entries, subClaims.data),
    namaPasien: entries.namaPasien ?? patient.data ?? '',
    /** The site's name for the first relation stands. Without one it has to be typed. */
    isNameLocked: relation?.id === 0 && (patient.isLoading || Boolean(patient.data)),
    canSend: submission !== undefined,
    scroll,
    markOf,
    isSending,
    isUnderway,
    handleKirim,
  };
}
