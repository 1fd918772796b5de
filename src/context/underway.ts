import { create } from 'zustand';
import { useApp } from './AppContext';
import { appStore } from './store';

/** What waits for a server's answer, each with who has sent it. The page that did may be gone by now. */
const useSent = create<readonly string[]>(() => []);

const keyOf = (nrp: string, subject = '') => `${nrp} ${subject}`;

/** Sends something that must not go up twice, and gives the answer. */
export async function underway<Reply>(subject: string, request: () => Promise<Reply>) {
  const key = keyOf(appStore.getState().userData.nrp, subject);
  useSent.setState((all) => [...all, key], true);
  try {
    return await request();
  } finally {
    useSent.setState((all) => all.filter((other) => other !== key), true);
  }
}

/** Whether the user has sent this already, from whatever page, and nobody has answered yet. */
export const isUnderway = (subject: string) =>
  useSent.getState().includes(keyOf(appStore.getState().userData.nrp, subject));

export function useIsUnderway(subject?: string) {
  const nrp = useApp(({ userData }) => userData.nrp);
  return useSent((all) => all.includes(keyOf(nrp, subject)));
}
