import { useRef, useState } from 'react';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { failureText } from '@/utils/failure';

/** What the user reads: the title and the text of an alert. */
export type Notice = readonly [title: string, text?: string];

type Telling<Reply> = {
  success: (reply: Reply) => Notice;
  failure?: (failure: unknown) => Notice;
  /** In place of the alert whose "OK" leads back, while the user is still on the page. */
  onSuccess?: (notice: Notice, reply: Reply) => void;
  /** In place of the alert, while the user is still on the page. */
  onFailure?: (notice: Notice) => void;
};

/**
 * Sends what a form holds. One press sends once, and after a success the form stays locked; after a failure it opens again,
 * with all entries as they were. Whoever has left the page meanwhile is told by an alert, and another user is told nothing.
 */
export function useSending() {
  const navigation = useStack();
  const [isSending, setIsSending] = useState(false);
  const isLocked = useRef(false);

  function lock(isOn: boolean) {
    isLocked.current = isOn;
    setIsSending(isOn);
  }

  const goBack = () => navigation.isFocused() && navigation.goBack();
  const tellAndLeave = ([title, text]: Notice) => alert(title, text, [{ text: 'OK', onPress: goBack }]);
  const tell = ([title, text]: Notice) => alert(title, text);

  /** `request` fails unless the server has clearly accepted. */
  async function send<Reply>(
    request: () => Promise<Reply>,
    {
      success,
      failure = (cause) => ['Oops!', failureText(cause)],
      onSuccess = tellAndLeave,
      onFailure = tell,
    }: Telling<Reply>,
  ) {
    if (isLocked.current) return;
    lock(true);
    const { nrp } = appStore.getState().userData;
    const isSignedIn = () => appStore.getState().userData.nrp === nrp;
    let reply: Reply;
    try {
      reply = await request();
    } catch (cause) {
      lock(false);
      if (isSignedIn()) (navigation.isFocused() ? onFailure : tell)(failure(cause));
      return;
    }
    if (isSignedIn()) (navigation.isFocused() ? onSuccess : tell)(success(reply), reply);
  }

  return { isSending, send, /** For a form that serves again. */ unlock: () => lock(false) };
}
