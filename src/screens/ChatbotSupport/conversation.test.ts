/*
 * Drives the conversation without a screen, a network or a real store. A fake assistant holds each
 * question open until the test answers or stops it, and a plain object plays the phone's storage.
 * Tests act on the conversation, wait for pending promises to settle, then compare its state with
 * what was stored. Between them they cover sending, retrying, deleting, stopping, ending and
 * loading damaged data.
 */
import { expect, test } from '@playwright/test';
import { AI_RULES_SUFFIX } from '@/services/helpCenter/assistant';
import { createConversation, toTurnRows } from './conversation';
import type { AiChatMessage, ChatHistorySnapshot } from './records';

/**
 * Builds the machine-readable tail of an answer; given fields replace the defaults, so trailer({
 * title: 'Cuti' }) still says answered: true with no suggestions.
 */
const trailer = (fields: object) => `[DEV]${JSON.stringify({ answered: true, title: '', suggestions: [], ...fields })}`;

/**
 * The text equals the id, which lets the expected lines name messages by id.
 */
const said = (id: string, role: AiChatMessage['role'] = 'user', status: AiChatMessage['status'] = 'sent') =>
  ({ id, role, text: id, timestamp: 1, status }) as const;

/** A question with its answer, and one without. */
const earlier = {
  conversationId: 'c1',
  messages: [said('q1'), said('a1', 'ai'), said('q2', 'user', 'error')],
  title: 'Cuti',
  suggestions: ['Sisa cuti'],
};

/** A conversation whose assistant answers when it is told to. `kept` is what the phone holds: nothing once it is removed. */
async function setUp(stored?: object) {
  const phone: { kept?: Partial<ChatHistorySnapshot> } = { kept: stored };
  const asked: string[] = [];
  // Does nothing until a question is asked; after that it resolves the latest one only.
  let answerNow: (text: string) => void = () => {};
  // A timer fires after the promise callbacks already queued, so the conversation has taken in an
  // answer or an abort by then.
  const settle = () => new Promise<void>((resolve) => setTimeout(resolve));
  const chat = createConversation({
    ask: (message, _, signal) =>
      new Promise((resolve, reject) => {
        // Aborting rejects the open question, which is how a stopped one comes to be marked as
        // failed.
        signal.addEventListener('abort', reject);
        asked.push(message);
        answerNow = resolve;
      }),
    history: {
      async persist(conversationId, messages, title, suggestions) {
        phone.kept = { conversationId, messages, title, suggestions };
      },
      async clearStorage() {
        phone.kept = undefined;
      },
      // The cast lets tests store malformed data that the real type would forbid.
      loadStorage: async () => phone.kept as never,
    },
  });
  // Loading is asynchronous; acting earlier would meet a conversation that has not yet taken in
  // what was stored.
  await settle();
  return {
    chat,
    phone,
    asked,
    answer(text: string) {
      answerNow(text);
      return settle();
    },
    stop() {
      chat.stop();
      return settle();
    },
  };
}

/** "q1 a1 !q2 …q3" */
const toLine = (messages: readonly AiChatMessage[] = []) =>
  messages.map(({ text, status }) => `${{ sending: '…', sent: '', error: '!' }[status]}${text}`).join(' ');

test('each act leads to a state that the phone keeps whole', async () => {
  type Act = (here: Awaited<ReturnType<typeof setUp>>) => unknown;
  // Leaves out the failed q2, because a failure at the end blocks new questions, as one of the
  // cases below shows.
  const ready = { ...earlier, messages: earlier.messages.slice(0, 2) };
  // In the expected line, "…" marks a message being sent and "!" a failed one. In "two fingers"
  // the retry must return true for the delete to run at all, and that delete must then leave the
  // message alone, since it is already on its way.
  const cases: [name: string, from: object, act: Act, messages: string, title: string, suggestions: string][] = [
    ['typed', ready, ({ chat }) => chat.send(' q3\n'), 'q1 a1 …q3', 'Cuti', 'Sisa cuti'],
    ['suggestion', ready, ({ chat }) => chat.sendSuggestion('q3'), 'q1 a1 …q3', 'Cuti', ''],
    ['blank', ready, ({ chat }) => chat.send(' \n'), 'q1 a1', 'Cuti', 'Sisa cuti'],
    ['blocked by a failure', earlier, ({ chat }) => chat.sendSuggestion('q3'), 'q1 a1 !q2', 'Cuti', 'Sisa cuti'],
    ['tried again', earlier, ({ chat }) => chat.retry('q2'), 'q1 a1 …q2', 'Cuti', 'Sisa cuti'],
    ['asked anew', earlier, ({ chat }) => chat.retryAnswer('a1'), 'q1 !q2', 'Cuti', 'Sisa cuti'],
    ['deleted', earlier, ({ chat }) => chat.delete('q2'), 'q1 a1', 'Cuti', 'Sisa cuti'],
    ['two fingers', earlier, ({ chat }) => chat.retry('q2') && chat.delete('q2'), 'q1 a1 …q2', 'Cuti', 'Sisa cuti'],
    [
      'answered',
      ready,
      async ({ chat, answer }) => {
        chat.send('q3');
        await answer(`a3\n${trailer({ title: 'jatah cuti', suggestions: ['cuti sakit'] })}`);
      },
      'q1 a1 q3 a3',
      'Jatah cuti',
      'Cuti sakit',
    ],
    [
      'not understood',
      ready,
      async ({ chat, answer }) => {
        // The tail is cut off even without a line break before it. As answered is false, the title
        // "x" is ignored, while the suggestion is still taken over and capitalised.
        chat.send('q3');
        await answer(`a3${trailer({ answered: false, title: 'x', suggestions: ['gaji'] })}`);
      },
      'q1 a1 q3 a3',
      'Cuti',
      'Gaji',
    ],
    [
      'stopped',
      ready,
      async ({ chat, stop }) => {
        chat.send('q3');
        await stop();
      },
      'q1 a1 !q3',
      'Cuti',
      'Sisa cuti',
    ],
  ];
  // Each case gets a fresh conversation and phone, so no act can influence the next; the name is
  // passed to expect to tell which one failed.
  for (const [name, from, act, messages, title, suggestions] of cases) {
    const here = await setUp(from);
    await act(here);
    const { kept } = here.phone;
    expect([toLine(kept?.messages), kept?.title, kept?.suggestions?.join()], name).toEqual([
      messages,
      title,
      suggestions,
    ]);
    // What is stored must also be what the conversation shows. The fallback only satisfies the
    // type, as the check above already fails if nothing is kept.
    expect(here.chat.getState(), name).toMatchObject(kept ?? {});
  }
});

test('an answer stands under its question, whatever has been asked since', async () => {
  const { chat, phone, answer } = await setUp(earlier);
  // q1 is asked again although q2 follows it, so its new answer has to go between the two and not
  // to the end.
  chat.retryAnswer('a1');
  await answer('a1 baru');
  expect(toLine(phone.kept?.messages)).toBe('q1 a1 baru !q2');
  chat.retry('q2');
  expect(chat.retry('q2')).toBe(false); // a second tap
  await answer('a2');
  expect(toTurnRows(chat.getState().messages).map(({ userMsg, aiMsg }) => [userMsg?.text, aiMsg?.text])).toEqual([
    ['q1', 'a1 baru'],
    ['q2', 'a2'],
  ]);
});

// Whether the rules are appended depends on the answer before: a2 carries a tail, so q3 goes
// without them; a3 has none, so q4 brings them back.
test('the rules go along until the assistant keeps to them', async () => {
  const { chat, answer, asked } = await setUp();
  const steps: [question: string, hasRules: boolean, reply: string][] = [
    ['q1', true, 'a1'],
    ['q2', true, `a2${trailer({ title: 'Cuti' })}`],
    ['q3', false, 'a3'],
    ['q4', true, 'a4'],
  ];
  for (const [question, hasRules, reply] of steps) {
    chat.send(question);
    expect(asked.at(-1)).toBe(hasRules ? `${question}\n\n${AI_RULES_SUFFIX}` : question);
    await answer(reply);
  }
  // After a restart no earlier answer is at hand, and the stored title decides: a filled one means
  // the rules are left out, an empty one that they go along.
  for (const [title, hasRules] of [
    ['Cuti', false],
    ['', true],
  ] as const) {
    const restored = await setUp({ conversationId: 'c1', messages: [], title });
    restored.chat.send('q');
    expect(restored.asked[0]?.includes('[RULES]')).toBe(hasRules);
  }
});

test('nothing comes back once it has ended', async () => {
  const { chat, phone, answer } = await setUp(earlier);
  chat.retry('q2');
  // Ends while q2 is still open; the late answer must not write the conversation back to the
  // cleared phone.
  await chat.end();
  await answer('a2');
  expect(phone.kept).toBeUndefined();
});

test('what the phone has kept is looked at before it is used', async () => {
  // Entries are judged one by one: null and {} are dropped while q1 survives, the number 5 becomes
  // an empty title, and 3 vanishes from the suggestions.
  const { chat } = await setUp({
    conversationId: 'c1',
    messages: [null, {}, said('q1')],
    title: 5,
    suggestions: [3, 'Gaji'],
  });
  expect(chat.getState()).toMatchObject({
    conversationId: 'c1',
    messages: [said('q1')],
    title: '',
    suggestions: ['Gaji'],
  });
  // Even if messages is no list at all, loading has to finish, with an empty conversation.
  const empty = await setUp({ conversationId: 'c1', messages: 'x' });
  expect(empty.chat.getState()).toMatchObject({ messages: [], isLoaded: true });
});
