import { settings } from '@/config/settings';
import { isRecord } from '@/utils/reply';
import { http } from '../http';

/** What an answer says about itself, in the line behind it. */
export type AiDevData = {
  /** False for a question that makes no sense. */
  answered: boolean;
  /** Of the conversation, in at most three words. */
  title: string;
  /** What could be asked next. */
  suggestions: string[];
};

const MARK = '[DEV]';

/** Goes with a question, until the assistant keeps to it. */
export const AI_RULES_SUFFIX = `[RULES] What follows holds from now on, for the rest of this chat.
Always answer the user's question in markdown.
Then, on a new line, append the tag "${MARK}" followed by single-line JSON.
${MARK}{"answered": true/false, "title": "...", "suggestions": ["...", "..."]}
Rules:
- Use proper, rich markdown in the answer: headers, bullet points, bold and the like where they fit. General markdown, not only the plain formatting of messaging apps.
- If the question is unanswerable or invalid, set "answered" to false.
- "title" has at most three words and sums up the question.
- "suggestions" is a list of 2 to 5 short phrases that fit on chips: at most four words each, no question marks, in noun-phrase style.
- "${MARK}" stands on its own new line.
- No space between "${MARK}" and the JSON.
- The JSON is a single line with no line breaks inside.`;

/** The reply as it came. It is in its `text`, which `parseAiResponse` reads. */
export async function sendAiChatMessage(root: string, message: string, conversationId: string, signal: AbortSignal) {
  const { data } = await http.post(
    `${root}/send-text`,
    { message, conversationId },
    {
      headers: {
        Agent: 'Tevan',
        'X-Webhook-Secret': settings.chatbot.webhookSecret,
        'Content-Type': 'application/json',
      },
      timeout: 15_000,
      signal,
    },
  );
  return data as unknown;
}

const isDevData = (value: unknown): value is AiDevData =>
  isRecord(value) &&
  typeof value.answered === 'boolean' &&
  typeof value.title === 'string' &&
  Array.isArray(value.suggestions) &&
  value.suggestions.every((suggestion) => typeof suggestion === 'string');

function readDevData(json: string) {
  try {
    const value: unknown = JSON.parse(json);
    if (isDevData(value)) return value;
  } catch {} // the answer stands without it
}

/** Parts the answer from what it says about itself, which the user never sees. */
export function parseAiResponse(text: string): { answer: string; devData?: AiDevData } {
  const mark = text.lastIndexOf(MARK);
  if (mark < 0) return { answer: text.trim() };
  return { answer: text.slice(0, mark).trim(), devData: readDevData(text.slice(mark + MARK.length).trim()) };
}
