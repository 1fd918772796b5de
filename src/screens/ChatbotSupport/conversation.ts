import { createStore } from 'zustand';
import { AI_RULES_SUFFIX, parseAiResponse } from '@/services/helpCenter/assistant';
import { isRecord } from '@/utils/reply';
import { type AiChatMessage, type ChatHistorySnapshot, newUuid, toSentenceCase } from './records';

type Conversation = ChatHistorySnapshot & {
  /** What the phone has kept is there. */
  isLoaded: boolean;
  /** An answer is awaited. */
  isAiTyping: boolean;
  /** The assistant has yet to keep to the form of its answers. */
  needsRules: boolean;
  /** The phone keeps nothing of it any more. */
  isOver: boolean;
};

type Services = {
  /** Gives the text of the reply, or fails. */
  ask: (message: string, conversationId: string, signal: AbortSignal) => Promise<string>;
  /** They never fail. */
  history: {
    persist: (...snapshot: [string, AiChatMessage[], string, string[]]) => Promise<void>;
    clearStorage: () => Promise<void>;
    loadStorage: () => Promise<(Record<string, unknown> & { conversationId: string }) | undefined>;
  };
};

const isMessage = (value: unknown): value is AiChatMessage =>
  isRecord(value) &&
  typeof value.id === 'string' &&
  typeof value.text === 'string' &&
  typeof value.timestamp === 'number' &&
  ['user', 'ai'].includes(String(value.role)) &&
  ['sending', 'sent', 'error'].includes(String(value.status));

const isText = (value: unknown) => typeof value === 'string';

const listOf = <Item>(value: unknown, isItem: (entry: unknown) => entry is Item) =>
  Array.isArray(value) ? value.filter(isItem) : [];

/** Nothing new is said before the last message has been sent again or deleted. */
export const hasErrorTail = ({ messages }: Pick<Conversation, 'messages'>) => messages.at(-1)?.status === 'error';

const canAsk = ({ isLoaded, isAiTyping, isOver }: Conversation) => isLoaded && !isAiTyping && !isOver;

/** Whether something new may be said. */
export const isOpen = (chat: Conversation) => canAsk(chat) && !hasErrorTail(chat);

const newMessage = (role: AiChatMessage['role'], text: string, status: AiChatMessage['status']): AiChatMessage => ({
  id: newUuid(),
  role,
  text,
  timestamp: Date.now(),
  status,
});

/**
 * A conversation with the assistant. Each act leads from one state to the next, which the phone keeps whole, and does nothing
 * where it makes no sense: a second tap finds the state changed. It needs no page: an answer joins it wherever the user is.
 */
export function createConversation({ ask, history }: Services) {
  const chat = createStore<Conversation>()(() => ({
    conversationId: '',
    messages: [],
    title: '',
    suggestions: [],
    isLoaded: false,
    isAiTyping: false,
    needsRules: true,
    isOver: false,
  }));
  const { getState: now, setState } = chat;
  let pending = new AbortController();

  async function load() {
    const stored = await history.loadStorage();
    const title = isText(stored?.title) ? stored.title : '';
    setState({
      conversationId: stored?.conversationId ?? newUuid(),
      messages: listOf(stored?.messages, isMessage),
      title,
      suggestions: listOf(stored?.suggestions, isText),
      needsRules: !title,
      isLoaded: true,
    });
  }

  function change(changes: Partial<Conversation>) {
    if (now().isOver) return;
    setState(changes);
    const { conversationId, messages, title, suggestions } = now();
    void history.persist(conversationId, messages, title, suggestions);
  }

  const withStatus = (id: string, status: AiChatMessage['status']) =>
    now().messages.map((message) => (message.id === id ? { ...message, status } : message));

  /** The answer stands under its question, whatever has been asked after it. */
  async function awaitAnswer({ id, text }: AiChatMessage) {
    pending = new AbortController();
    setState({ isAiTyping: true });
    const { conversationId, needsRules } = now();
    try {
      const reply = await ask(needsRules ? `${text}\n\n${AI_RULES_SUFFIX}` : text, conversationId, pending.signal);
      const { answer, devData } = parseAiResponse(reply);
      const answerMessage = newMessage('ai', answer, 'sent');
      change({
        messages: withStatus(id, 'sent').flatMap((one) => (one.id === id ? [one, answerMessage] : one)),
        title: devData?.answered ? toSentenceCase(devData.title) : now().title,
        suggestions: devData?.suggestions.map(toSentenceCase) ?? [],
        needsRules: !devData,
        isAiTyping: false,
      });
    } catch {
      change({ messages: withStatus(id, 'error'), isAiTyping: false });
    }
  }

  /** Tells whether it has gone out. */
  function send(text: string, suggestions = now().suggestions) {
    if (!text || !isOpen(now())) return false;
    const message = newMessage('user', text, 'sending');
    change({ messages: [...now().messages, message], suggestions });
    void awaitAnswer(message);
    return true;
  }

  void load();
  return {
    ...chat,
    send: (typed: string) => send(typed.trim()),
    /** Sends one of the `suggestions`, which have served then. */
    sendSuggestion: (text: string) => send(text, []),
    /** Sends a message again that has failed. */
    retry(id: string) {
      const message = now().messages.find((one) => one.id === id);
      if (!message || !canAsk(now())) return false;
      change({ messages: withStatus(id, 'sending') });
      void awaitAnswer(message);
      return true;
    },
    /** Asks anew what an answer has answered. */
    retryAnswer(id: string) {
      const { messages } = now();
      const answerPlace = messages.findIndex((one) => one.id === id);
      const question = messages.findLast(({ role }, place) => role === 'user' && place < answerPlace);
      if (!question || !canAsk(now())) return false;
      change({ messages: messages.filter((one) => one.id !== id) });
      void awaitAnswer(question);
      return true;
    },
    /** Takes a message away that has failed. */
    delete: (id: string) =>
      change({ messages: now().messages.filter((one) => one.id !== id || one.status !== 'error') }),
    /** The question counts as failed then. */
    stop: () => pending.abort(),
    /** Nothing of it stays on the phone, nor comes back with an answer. */
    async end() {
      setState({ isOver: true, isAiTyping: false, title: '', suggestions: [] });
      pending.abort();
      await history.clearStorage();
    },
  };
}

export type ChatConversation = ReturnType<typeof createConversation>;

/** A question and its answer, as far as they are there. */
export type ChatTurnRow = { id: string; userMsg?: AiChatMessage; aiMsg?: AiChatMessage };

export function toTurnRows(messages: readonly AiChatMessage[]) {
  const rows: ChatTurnRow[] = [];
  for (const message of messages) {
    const last = rows.at(-1);
    if (message.role === 'user') rows.push({ id: message.id, userMsg: message });
    else if (last?.userMsg && !last.aiMsg) last.aiMsg = message;
    else rows.push({ id: `orphan-${message.id}`, aiMsg: message });
  }
  return rows;
}
