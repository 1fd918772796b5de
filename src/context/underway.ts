import { create } from 'zustand';
import { useApp } from './AppContext';
import { appStore } from './store';

type Sent = { nrp: string; subject?: string };

/** What waits for a server's answer, each with who has sent it. The page that did may be gone by now. */
const useSent = create<readonly Sent[]>(() => []);

/** Sends something, and gives the answer. What must not go up twice has a `subject`. */
export async function underway<Reply>(request: () => Promise<Reply>, subject?: string) {
  const sent = { nrp: appStore.getState().userData.nrp, subject };
  useSent.setState((all) => [...all, sent], true);
  try {
    return await request();
  } finally {
    useSent.setState((all) => all.filter((other) => other !== sent), true);
  }
}

const includes = (all: readonly Sent[], nrp: string, subject: string) =>
  all.some((sent) => sent.nrp === nrp && sent.subject === subject);

/** Whether the user has sent this already, from whatever page, and nobody has answered yet. */
export const isUnderway = (subject: string) => includes(useSent.getState(), appStore.getState().userData.nrp, subject);

export function useIsUnderway(subject?: string) {
  const nrp = useApp(({ userData }) => userData.nrp);
  return useSent((all) => subject !== undefined && includes(all, nrp, subject));
}

/** Whether anything at all has been sent that nobody has answered yet. */
export const isAnythingUnderway = () => useSent.getState().length > 0;
