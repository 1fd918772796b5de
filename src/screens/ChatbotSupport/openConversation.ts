import { getApiBaseUrls } from '@/config/api';
import { appStore } from '@/context';
import { underway } from '@/context/underway';
import { sendAiChatMessage } from '@/services/helpCenter/assistant';
import { INCOMPLETE, recordIn } from '@/utils/reply';
import { type ChatConversation, createConversation } from './conversation';
import * as history from './history';

async function ask(message: string, conversationId: string, signal: AbortSignal) {
  const { CHATBOT } = getApiBaseUrls(appStore.getState().domains);
  const { text } = recordIn(await underway(() => sendAiChatMessage(CHATBOT, message, conversationId, signal)));
  if (typeof text !== 'string') throw new Error(INCOMPLETE);
  return text;
}

let latest: ChatConversation | undefined;

/** The phone may be passed on while an answer is on its way. */
appStore.subscribe(({ userData }, before) => {
  if (!latest || userData.nrp === before.userData.nrp) return;
  void latest.end();
  latest = undefined;
});

/** The one that the phone keeps. While it awaits an answer, it goes on without its page, and the next page joins it. */
export function openConversation() {
  if (!latest?.getState().isAiTyping) latest = createConversation({ ask, history });
  return latest;
}
