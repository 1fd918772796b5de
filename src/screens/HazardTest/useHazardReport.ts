import { useState } from 'react';
import { useLoad, useSending } from '@/components/kit';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { fetchHazardForm, fetchPeopleOf, submitHazard } from '@/services/hse/hazard';
import { failureJson, failureText } from '@/utils/failure';
import type { ServerOption } from '@/utils/serverOption';
import { type HazardEntries, nothing, toSubmission } from './hazardReport';

/** The entries of a report, with what the site offers for them. People of an earlier department never arrive. */
export function useHazardReport() {
  const navigation = useStack();
  const [entries, setEntries] = useState(nothing);
  const enter = (change: Partial<HazardEntries>) => setEntries((entries) => ({ ...entries, ...change }));
  const { dept } = entries;

  const form = useLoad(fetchHazardForm, [], {
    onFailure: (failure) => alert(`Terjadi kesalahan: ${failureText(failure)}`),
  });
  const people = useLoad(async () => dept && fetchPeopleOf(dept.name), [dept], {
    onFailure(failure) {
      enter({ dept: undefined });
      alert(`PIC Error: ${failureText(failure)}`);
    },
  });

  const { isSending, send } = useSending({ servesAgain: true, setsLoading: true });
  function handleKirim() {
    const { userData, isPublicNetwork } = appStore.getState();
    const submission = toSubmission(entries, { nrp: userData.nrp, isPublicNetwork: Boolean(isPublicNetwork) });
    if (!submission) return alert('Oops!', 'Lengkapi isian.');
    void send(() => submitHazard(submission), {
      success: (message) => ['Success', message],
      failure: (cause) => ['Oops!', failureJson(cause)],
      onRead: () => setEntries(nothing), // whoever has left meanwhile may come back to the form
      onOk: () => navigation.replace('UnsafeActHistory'), // the way back from there must not end at a sent form
    });
  }

  return {
    form,
    people,
    entries,
    enter,
    /** The same one chosen again counts as a new choice, and asks for its people anew. */
    handleSetDept: (dept: ServerOption) => enter({ dept: { ...dept }, pic: undefined }),
    isSending,
    handleKirim,
  };
}
