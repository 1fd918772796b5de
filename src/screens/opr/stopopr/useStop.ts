import { useState } from 'react';
import { useSending } from '@/components/kit';
import { type AppContextValue, appStore } from '@/context';
import { alert } from '@/platform/alerts';
import { readToken } from '@/services/auth/session';
import { submitStopOpr } from '@/services/operation/run';
import { failureText } from '@/utils/failure';
import { canStop } from './stopRules';

/** The `subject` of a stop: until the site has answered, no second one goes up. */
export const STOP = 'stop';

type Options = {
  /** The whole address of the API that is told; "" for the client's base. */
  siteApiOf: (app: AppContextValue) => string;
  /** Loads the home data, whose unit has stopped. */
  goHome: () => void;
  onStopped: () => void;
};

/** The entries are undefined until something has been typed. */
export function useStop({ siteApiOf, goHome, onStopped }: Options) {
  const { isSending, isUnderway, send } = useSending({ servesAgain: true, subject: STOP });
  const [hmStop, setHmStop] = useState<string>();
  const [lokasi, setLokasi] = useState<string>();

  function handleKirim() {
    const app = appStore.getState(); // the operation may have been loaded anew since the last drawing
    const { unit, id_hm: idHm } = app.oprData;
    const entries = { hmStop: hmStop ?? '', lokasi: lokasi ?? '' };
    if (!canStop(entries.hmStop, entries.lokasi, app.oprData)) return alert('Oops!', 'Kesalahan Input Data !!');
    void send(async () => submitStopOpr({ token: await readToken(), unit, ...entries, idHm }, siteApiOf(app)), {
      success: (message) => ['Success', message],
      failure: (cause) => [failureText(cause)],
      onRead: goHome,
      onOk: onStopped,
    });
  }

  return { hmStop, setHmStop, lokasi, setLokasi, isSending, isUnderway, handleKirim };
}
