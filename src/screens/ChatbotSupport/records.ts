/** One message; a conversation is a list of them, the oldest first. */
export type AiChatMessage = {
  id: string;
  role: 'user' | 'ai';
  /** What was sent, or the answer in markdown. */
  text: string;
  /** In milliseconds since 1970. */
  timestamp: number;
  /** An answer is always "sent". */
  status: 'sending' | 'sent' | 'error';
};

/** The conversation as the phone keeps it. */
export type ChatHistorySnapshot = {
  /** By which the assistant knows what was said before. */
  conversationId: string;
  messages: AiChatMessage[];
  /** "" for none. */
  title: string;
  /** What could be asked next. */
  suggestions: string[];
};

/** A longer message is folded. */
export const USER_BUBBLE_COLLAPSE_LINES = 4;

/** Names a message or a conversation. */
export const newUuid = () => crypto.randomUUID();

/** As titles and suggestions read. */
export const toSentenceCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
