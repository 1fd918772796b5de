import { useCallback, useEffect, useRef, useState } from 'react';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { isUnderway, underway, useIsUnderway } from '@/context/underway';
import { alert } from '@/platform/alerts';
import { events } from '@/platform/events';
import { afterSending, isInDoubt } from '@/services/http';
import { failureText } from '@/utils/failure';

/** What the user reads: the title and the text of an alert, and where else than back it leads. */
export type Notice = readonly [title: string, text?: string, way?: { text: string; open: () => void }];

type Options = {
  /** The form stays on its page after a success, open for the next entry. */
  servesAgain?: boolean;
  /** Sets the shared `isLoading` as well, for the pages that show it. No form is locked by it. */
  setsLoading?: boolean;
  /**
   * Names what must not go up twice, though its page is left and opened again: until the server has answered, nothing else is
   * sent by this name. `reloadsWhenLate` of `useLoad` knows it, too.
   */
  subject?: string;
};

/** Nothing, where there is nothing to say. A server's empty message says nothing either. */
type Said = Notice | undefined;

type Telling<Reply, Success extends Said, Failure extends Said> = {
  /** Asked for the user who has sent alone, on whatever page by now. So is `failure`. */
  success: (reply: Reply) => Success;
  failure?: (cause: unknown) => Failure;
  /** What follows once the user has read of the success: the way back, unless the form stays. */
  onOk?: () => void;
  /** Comes before it, and on whatever page the user is by then: loads again what has changed. */
  onRead?: () => void;
  /** In place of the alert, while the user is still on the page. */
  onSuccess?: (notice: Success, reply: Reply) => void;
  /** In place of the alert, while the user is still on the page. */
  onFailure?: (notice: Failure, cause: unknown) => void;
};

/**
 * Sends what a form holds. One press sends once, and after a success the form stays locked; after a failure it opens again,
 * with all entries as they were. Whoever has left the page meanwhile is told by an alert, and another user is told nothing.
 */
export function useSending({ servesAgain = false, setsLoading = false, subject }: Options = {}) {
  const navigation = useStack();
  const [isSending, setIsSending] = useState(false);
  const [isLocked, setIsLocked] = useState(false);
  const lock = useRef(false); // a double tap comes before the next drawing

  const announce = useCallback(() => events.emit('form:arrivedLate', subject), [subject]);
  const [hasDoubt, setHasDoubt] = useState(false);
  useEffect(() => {
    if (hasDoubt) return announce; // whoever goes back to check the history finds it new
  }, [hasDoubt, announce]);

  function setLock(isOn: boolean) {
    lock.current = isOn;
    setIsLocked(isOn);
  }

  /** Nothing follows a failure, unless it is in doubt. */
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
      else tell(notice, isInDoubt(cause) ? {} : undefined);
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
    /** The server has yet to answer. */
    isSending,
    /** Nothing is sent any more: also once it has been accepted, unless the form `servesAgain`. */
    isLocked,
    /** The same for the `subject`, on whatever page it was sent. */
    isUnderway: useIsUnderway(subject),
    /** Something that was sent may have arrived, or not. */
    isInDoubt: hasDoubt,
    send,
  };
}
