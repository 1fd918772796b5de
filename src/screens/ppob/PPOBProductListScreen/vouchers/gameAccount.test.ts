/*
 * Runs `usernameIn` over replies of different shapes and expects "" wherever the service doesn't
 * vouch for an account.
 */
import { expect, test } from '@playwright/test';
import { usernameIn } from './gameAccount';

test('only an account that the service has found has a name', () => {
  // Either `rc` "00" or a filled `data` vouches, and a name beside that `data` is not the
  // player's. An empty `username` isn't made up for by `name`, which can be the game's.
  const cases: [payload: Record<string, unknown>, username: string][] = [
    [{ rc: '00', username: 'Rizky' }, 'Rizky'],
    [{ rc: '00', data: { userName: 'Rizky' } }, 'Rizky'],
    [{ data: { data: { name: 'Rizky' }, name: 'Mobile Legends' } }, 'Rizky'],
    [{ rc: '14', username: 'Rizky' }, ''],
    [{ username: 'Rizky' }, ''],
    [{ rc: '00', message: 'Sukses' }, ''],
    [{ rc: '00', username: '', name: 'Mobile Legends' }, ''],
    [{ rc: '00', data: null, name: 'Rizky' }, 'Rizky'],
  ];
  for (const [payload, username] of cases) expect(usernameIn(payload), JSON.stringify(payload)).toBe(username);
});
