import { storage } from '@/platform/storage';
import { isRecord, type Reply } from '@/utils/reply';
import type { AiChatMessage, ChatHistorySnapshot } from './records';

/** A phone keeps one conversation, whoever is signed in. */
export const STORAGE_KEY = 'ChatbotSupportChatHistory';

/** Of what was kept, only the id has been looked at. */
type StoredConversation = Reply & Pick<ChatHistorySnapshot, 'conversationId'>;

/** The conversation goes on where the phone can't keep it. */
export async function persist(
  conversationId: string,
  messages: AiChatMessage[],
  title: string,
  suggestions: string[],
): Promise<void> {
  const snapshot: ChatHistorySnapshot = { conversationId, messages, title, suggestions };
  try {
    await storage.setItem(STORAGE_KEY, JSON.stringify(snapshot));
  } catch {}
}

export async function clearStorage(): Promise<void> {
  try {
    await storage.removeItem(STORAGE_KEY);
  } catch {}
}

/** Nothing where none is kept, or where it can't be read. */
export async function loadStorage(): Promise<StoredConversation | undefined> {
  try {
    const snapshot: unknown = JSON.parse((await storage.getItem(STORAGE_KEY)) ?? 'null');
    if (isRecord(snapshot) && isKept(snapshot)) return snapshot;
  } catch {}
}

const isKept = (snapshot: Reply): snapshot is StoredConversation =>
  typeof snapshot.conversationId === 'string' && snapshot.conversationId !== '';

export const useChatPersistence = () => ({ persist, clearStorage, loadStorage });
