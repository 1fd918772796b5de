/*
 * Checks what loading makes of intact, incomplete and broken stored text, and that a failing store
 * never throws at the caller. The storage methods are overwritten in place, so the history
 * functions run unchanged.
 */
import { expect, test } from '@playwright/test';
import { storage } from '@/platform/storage';
import { clearStorage, loadStorage, persist } from './history';
import { welcomeMessages } from './welcomeMessages';

/**
 * Its messages are no list, yet it must load: only the id is checked here, and the conversation
 * filters the rest.
 */
const odd = { conversationId: 'c1', messages: 'none' };

test('a kept conversation is known by its id, and a store that fails keeps none', async () => {
  for (const [kept, loaded] of [
    [JSON.stringify(odd), odd],
    ['{"conversationId":"","messages":[]}', undefined],
    ['{"messages":[]}', undefined],
    ['null', undefined],
    ['', undefined],
    ['{"conversationId', undefined],
    [null, undefined],
  ] as const) {
    Object.assign(storage, { getItem: async () => kept });
    expect(await loadStorage(), `${kept}`).toEqual(loaded);
  }
  const fail = () => Promise.reject(new Error('disk full'));
  Object.assign(storage, { getItem: fail, setItem: fail, removeItem: fail });
  await persist('c1', [], '', []);
  await clearStorage();
  expect(await loadStorage()).toBeUndefined();
});

// A Set drops duplicates, so a repeated line would lower the count.
test('fifty different lines welcome the user', () => expect(new Set(welcomeMessages).size).toBe(50));
