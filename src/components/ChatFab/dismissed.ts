import { useSyncExternalStore } from 'react';

/** Whether the user has hidden the chat button. Never stored: the next start shows it again. */
let isDismissed = false;
const subscribers = new Set<(isDismissed: boolean) => void>();

export function setGlobalChatFabDismissed(dismissed: boolean) {
  isDismissed = dismissed;
  for (const callback of [...subscribers]) callback(dismissed);
}

export const getChatFabDismissed = () => isDismissed;

export function subscribeChatFabDismissed(callback: (isDismissed: boolean) => void) {
  subscribers.add(callback);
  return () => void subscribers.delete(callback);
}

export const useChatFabDismissed = () => useSyncExternalStore(subscribeChatFabDismissed, getChatFabDismissed);
