/*
 * Holds the entries of one repair request, judges whether they can be sent, and sends them. The
 * unit's last reading is loaded and, with the maximum from the app's state, bounds the new one.
 * `sendRequest` builds the request from the current entries and runs `submit` through
 * `useSending`; after a failure everything stays for another try.
 */
import { useEffect, useRef, useState } from 'react';
import { useLoad } from '@/components/useLoad';
import { useSending } from '@/components/useSending';
import { useApp } from '@/context';
import { alertFailure } from '@/platform/alerts';
import { type BreakdownLocationRecord, type RepairRequest, submitRepairRequest } from '@/services/operation/breakdown';
import { fetchLastHm } from '@/services/operation/units';
import { failureText } from '@/utils/failure';
import { isOutOfReach } from '@/utils/meterReading';

type Entries = { detail?: string; remark: string; hmbd: string };

const nothing: Entries = { remark: '', hmbd: '' };

/** What an operator says of the unit's breakdown. Only a request that went through clears it. */
export function useRepairRequest(unit: string, onSent: () => void) {
  const nrp = useApp((app) => app.userData.nrp);
  const maxRunning = useApp((app) => app.oprData.max_running);
  const { data: lastHm } = useLoad(() => fetchLastHm(unit), [unit], { onFailure: alertFailure });
  const [location, setLocation] = useState<BreakdownLocationRecord>();
  const [entries, setEntries] = useState(nothing);
  const { isSending, isInDoubt, send } = useSending({ servesAgain: true, setsLoading: true });
  const { detail, remark, hmbd } = entries;

  /** False once the operator has left the page, or runs another unit. */
  const isWanted = useRef(true);
  // Set to true again on every mount, since React's Strict Mode runs the cleanup once in
  // development and the ref would otherwise stay false.
  useEffect(() => {
    isWanted.current = true;
    return () => {
      isWanted.current = false;
    };
  }, []);

  async function submit(request: RepairRequest) {
    const message = await submitRepairRequest(request);
    // An answer that comes after unmounting must not hide a dialog or notify a page that has moved
    // on; the message is still returned to `send`.
    if (isWanted.current) {
      setLocation(undefined);
      setEntries(nothing);
      onSent();
    }
    return message;
  }

  // The detail isn't required: left untouched, it is sent as null.
  const isComplete = location !== undefined && remark !== '' && hmbd !== '';

  function sendRequest() {
    if (!location) return;
    const { id: lokasi } = location;
    const request = { unit, lokasi, detail_lokasi: detail ?? null, remark, hmbd, nrp };
    void send(() => submit(request), {
      success: (message) => [message, message],
      failure: (cause) => [failureText(cause)],
    });
  }

  return {
    location,
    setLocation,
    entries,
    enter: (entry: Partial<Entries>) => setEntries((others) => ({ ...others, ...entry })),
    reach: { from: lastHm, most: maxRunning },
    isComplete,
    canSend: isComplete && !isOutOfReach(hmbd, lastHm, maxRunning),
    isSending,
    isInDoubt,
    sendRequest,
  };
}
