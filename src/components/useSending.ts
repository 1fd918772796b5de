import { useCallback, useEffect, useRef, useState } from 'react';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { isUnderway, underway, useIsUnderway } from '@/context/underway';
import { alert } from '@/platform/alerts';
import { events } from '@/platform/events';
import { afterSending, isInDoubt } from '@/services/http';
import { failureText } from '@/utils/failure';

/** What an alert says, and a second button in it, such as one that opens the history. */
export type Notice = readonly [title: string, text?: string, way?: { text: string; open: () => void }];

type Options = {
  /** After a success the page stays, and the form is open for the next entry. */
  servesAgain?: boolean;
  /** Also sets the shared `isLoading`, which some pages show. It locks no form. */
  setsLoading?: boolean;
  /**
   * A name for what must not go up twice, such as "payment". Until the server has answered, nothing else with this name is
   * sent, even if the user leaves the page and opens it again. `reloadsWhenLate` of `useLoad` takes the same name.
   */
  subject?: string;
};

/** Without a title there is no alert, and what would follow its "OK" follows at once. */
type Said = Notice | undefined;

type Telling<Reply, Success extends Said, Failure extends Said> = {
  /** What the alert says after a success. */
  success: (reply: Reply) => Success;
  /** What it says after a failure: "Oops!" and the server's reason, unless this says something else. */
  failure?: (cause: unknown) => Failure;
  /** Runs after the "OK" of a success, while the user is still on the page. By default that closes, unless it `servesAgain`. */
  onOk?: () => void;
  /** Runs after the same "OK", but on whatever page the user is by then: to load a list again, for example. */
  onRead?: () => void;
  /** Shows a success in another way than by the alert: in a dialog, for example. Whoever has left the page gets the alert. */
  onSuccess?: (notice: Success, reply: Reply) => void;
  /** The same for a failure. */
  onFailure?: (notice: Failure, cause: unknown) => void;
};

/**
 * Sends what a form holds, and tells the user how it went:
 *
 *     const { isSending, isLocked, send } = useSending();
 *     void send(() => submitHazard(report), { success: (message) => ['Laporan terkirim', message] });
 *
 * - One press sends once. After a success the form stays locked. After a failure it can be sent again, with all its entries.
 * - A user who has left the page meanwhile reads the alert wherever he is.
 * - If somebody else has signed in meanwhile, nothing is shown.
 */
export function useSending({ servesAgain = false, setsLoading = false, subject }: Options = {}) {
  const navigation = useStack();
  const [isSending, setIsSending] = useState(false);
  const [isLocked, setIsLocked] = useState(false);
  const lock = useRef(false); // a double tap comes before the next drawing

  const announce = useCallback(() => events.emit('form:arrivedLate', subject), [subject]);
  const [hasDoubt, setHasDoubt] = useState(false);
  useEffect(() => {
    if (hasDoubt) return announce; // it may have arrived, so the lists load again once this page is left
  }, [hasDoubt, announce]);

  function setLock(isOn: boolean) {
    lock.current = isOn;
    setIsLocked(isOn);
  }

  /** Shows the alert. `success` holds what follows its "OK"; after a failure nothing does. */
  function tell(notice: Said, success?: Pick<Telling<never, Said, Said>, 'onRead' | 'onOk'>) {
    function follow() {
      success?.onRead?.();
      if (navigation.isFocused()) success?.onOk?.();
      else announce();
    }
    const onPress = success && follow;
    const [title, text, way] = notice ?? [];
    if (!title) onPress?.();
    else if (!way) alert(title, text, [{ text: 'OK', onPress }]);
    else {
      const open = () => {
        onPress?.();
        way.open();
      };
      alert(title, text, [
        { text: 'Tutup', style: 'cancel', onPress },
        { text: way.text, onPress: open },
      ]);
    }
  }

  /** `request` fails unless the server has clearly accepted. */
  async function send<Reply, Success extends Said, Failure extends Said = Notice>(
    request: () => Promise<Reply>,
    {
      success,
      failure = (cause) => ['Oops!', failureText(cause)] as const as unknown as Failure,
      onOk = servesAgain ? undefined : navigation.goBack,
      onRead,
      onSuccess = (notice) => tell(notice, { onRead, onOk }),
      onFailure = (notice) => tell(notice),
    }: Telling<Reply, Success, Failure>,
  ) {
    if (lock.current || (subject && isUnderway(subject))) return;
    setLock(true);
    const { userData, setLoading } = appStore.getState();
    const { nrp } = userData;
    const isSignedIn = () => appStore.getState().userData.nrp === nrp;
    const wait = (isOn: boolean) => {
      setIsSending(isOn);
      if (setsLoading) setLoading(isOn);
    };
    wait(true);
    let reply: Reply;
    try {
      reply = await underway(request, subject);
    } catch (cause) {
      setLock(false);
      if (isInDoubt(cause)) setHasDoubt(true);
      if (!isSignedIn()) return;
      const told = afterSending(cause);
      const notice = failure(told);
      if (navigation.isFocused()) onFailure(notice, told);
      else tell(notice, isInDoubt(cause) ? {} : undefined); // it may have arrived, so the lists load again
      return;
    } finally {
      wait(false);
    }
    if (servesAgain) setLock(false);
    if (!isSignedIn()) return;
    if (navigation.isFocused()) onSuccess(success(reply), reply);
    else tell(success(reply), { onRead });
  }

  return {
    /** The request is on its way. */
    isSending,
    /** A press sends nothing: the request is on its way, or has been accepted. */
    isLocked,
    /** Something with the same `subject` is on its way, perhaps from another page. */
    isUnderway: useIsUnderway(subject),
    /** The server has never answered something that was sent from here: it may have arrived, or not. */
    isInDoubt: hasDoubt,
    send,
  };
}
