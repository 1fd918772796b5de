import { useState } from 'react';
import { useLoad, useSending } from '@/components/kit';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { storage } from '@/platform/storage';
import { fetchHealthQuestions, submitHealthDeclaration } from '@/services/hse/healthDeclaration';
import type { RosterRecord } from '@/services/operation/crew';
import { type Entries, nothing, toDeclaration, toStamp } from './declaration';

type Options = { goHome?: () => void; onIncomplete: () => void };

/** The entries of a declaration, with the questions of the roster that was chosen last. */
export function useDeclaration({ goHome, onIncomplete }: Options) {
  const navigation = useStack();
  const [entries, setEntries] = useState(nothing);
  const enter = (change: Partial<Entries>) => setEntries((entries) => ({ ...entries, ...change }));

  /** Outlasts the choice itself: its questions stay in view when that is taken back. */
  const [asked, setAsked] = useState<RosterRecord>();
  const questions = useLoad(async () => asked && fetchHealthQuestions(asked.id), [asked]);

  function chooseRoster(roster?: RosterRecord) {
    enter(roster ? { roster, answers: {} } : { roster });
    if (roster) setAsked({ ...roster }); // the same one chosen again asks anew
  }

  const { isSending, send } = useSending({ servesAgain: true, setsLoading: true });
  function handleKirim() {
    const declaration = toDeclaration(entries, appStore.getState().userData.nrp, questions.data);
    if (!declaration) return onIncomplete();
    const declare = async () => {
      const message = await submitHealthDeclaration(declaration);
      setEntries(nothing);
      return message || 'Terkirim';
    };
    void send(declare, {
      success(message) {
        void storage.setItem('lastActivityReport', toStamp(new Date(), entries.roster?.report_interval));
        return [message, message];
      },
      failure: () => undefined, // the entries are still there, to be sent again
      onSuccess([title, text]) {
        alert(title, text);
        goHome?.();
        navigation.goBack();
      },
    });
  }

  return { entries, enter, chooseRoster, questions, isSending, handleKirim };
}
