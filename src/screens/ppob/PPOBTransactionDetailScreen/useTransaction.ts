/*
 * Loads a purchase by id, polls it while its status is open, and lets the user ask for the status
 * by hand. Full answers and single statuses meet in `shown`, from which the visible transaction is
 * taken. Whether it is open follows from that status and starts or stops the watching.
 */
import { useEffect, useRef, useState } from 'react';
import { useLoad, useSending } from '@/components/kit';
import { alert } from '@/platform/alerts';
import { getTransactionDetail, type PpobTransaction, refreshTransactionStatus } from '@/services/wallet/catalogue';
import { refusalOf } from '@/utils/failure';
import { recordIn } from '@/utils/reply';
import { TERMINAL_STATUSES } from '../transactionStatus';
import { watch } from './watch';

/** One purchase, which is asked for again and again until it has ended. */
export function useTransaction(id = '') {
  // A ref lets the loader read the latest transaction without being rebuilt for it. It is passed
  // on only if its id matches, so one purchase never serves as the known state of another.
  const known = useRef<PpobTransaction>(undefined);
  const [isMissing, setIsMissing] = useState(false);
  const { data, poll, isLoading, hasFailed, reload } = useLoad(
    async () => (id ? getTransactionDetail(id, known.current?.id === id ? known.current : undefined) : undefined),
    [id],
    {
      keepsInView: true,
      onFailure(failure) {
        // A 404 is kept apart from other failures, so the screen can say that nothing was found.
        setIsMissing(recordIn(failure).status === 404);
        alert('Error', 'Gagal memuat detail');
      },
    },
  );

  // Whatever arrives last is shown: an answer with all that it says, or the status alone.
  const [shown, setShown] = useState({ data, transaction: data });
  // Setting state during render is fine here, since the next pass finds both equal and stops. A
  // new answer replaces a status that was refreshed by hand.
  if (shown.data !== data) setShown({ data, transaction: data });
  const transaction = isLoading || hasFailed ? undefined : shown.transaction;
  useEffect(() => {
    known.current = shown.transaction;
  });

  const status = transaction?.status;
  // Any status not listed as terminal counts as open, even an unknown one.
  const isOpen = status !== undefined && !TERMINAL_STATUSES.includes(status);
  const [isTired, setIsTired] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another transaction is watched anew, and so is another status
  useEffect(() => {
    if (!isOpen) return;
    setIsTired(false);
    // What `watch` returns is the effect's cleanup, so the old watch ends before a new one starts.
    return watch(poll, () => setIsTired(true));
  }, [isOpen, poll, id, status]);

  const { isSending, send } = useSending({ servesAgain: true });
  const askStatus = async ({ id, status }: PpobTransaction) => {
    // An empty answer keeps the status known at the press. The id is compared below because
    // another purchase may be shown by the time the answer arrives.
    const newStatus = (await refreshTransactionStatus(id)) || status;
    setShown((last) =>
      last.transaction?.id === id ? { ...last, transaction: { ...last.transaction, status: newStatus } } : last,
    );
    return newStatus;
  };

  return {
    transaction,
    isLoading,
    /** It may exist all the same. */
    hasFailed: hasFailed && !isMissing,
    reload,
    isWatching: isOpen && !isTired,
    isRefreshing: isSending,
    onRefreshStatus: () =>
      transaction &&
      send(() => askStatus(transaction), {
        success: (status) => ['Info', `Status: ${status}`],
        failure: (cause) => ['Error', refusalOf(cause) || 'Gagal refresh'],
      }),
  };
}
