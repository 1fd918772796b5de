/*
 * Checks how `toChatItems` turns days of messages into badges and messages. `read` boils the
 * result down to short pieces, such as `[Hari ini]` for a badge and `<Siti` for somebody else's
 * message, which the table compares as one joined string. The last test covers times and keys,
 * which `read` leaves out. Its expected 5:05 AM for 22:05Z holds only in a time zone seven hours
 * ahead of universal time.
 */
import { expect, test } from '@playwright/test';
import type { HelpdeskChatMessage } from '@/services/helpCenter/tickets';
import { toChatItems } from './chatItems';

const nrp = '12345';
/**
 * By universal time this is 22:30 on 1 March, so "2026-03-01" is labelled "Hari ini" and
 * "2026-03-02" gets a plain date.
 */
const now = new Date('2026-03-02T05:30:00+07:00'); // still the day before by the universal time

let count = 0;
const say = (senderId: string, message: Partial<HelpdeskChatMessage> = {}): HelpdeskChatMessage => ({
  id: `${++count}`,
  senderId,
  senderName: { siti: 'Siti', dimas: 'Dimas' }[senderId] ?? '',
  text: 'Halo',
  file: '',
  sendAt: '2026-03-01T22:05:00Z',
  deletedAt: '',
  ...message,
});

/** Badges in brackets; messages by their side, with the name above them. */
const read = (...days: [date: string, ...chats: HelpdeskChatMessage[]][]) =>
  toChatItems(
    days.map(([date, ...chats]) => ({ date, chats })),
    nrp,
    now,
  ).map((item) => ('day' in item ? `[${item.day}]` : (item.message.isOwn ? '>' : '<') + item.message.sender));

// The `read` calls run while this table is built, when the module loads; only the comparison
// happens inside a test.
for (const [what, items, expected] of [
  [
    'today is found by the universal time, other days are local',
    read(['2026-03-02 00:00:00'], ['2026-03-01 00:00:00'], ['2026-08-07']),
    '[Sen, 2 Mar] [Hari ini] [Jum, 7 Agu]',
  ],
  [
    'a name stands where somebody else begins, and after each badge',
    read(['2026-02-27', say('siti'), say('siti'), say('dimas'), say(nrp), say('dimas')], ['2026-02-28', say('dimas')]),
    '[Jum, 27 Feb] <Siti < <Dimas > <Dimas [Sab, 28 Feb] <Dimas',
  ],
  [
    'a day in two pieces has one badge, and its names go on',
    read(['2026-02-27 08:00', say('siti')], ['2026-02-27 09:00', say('siti')]),
    '[Jum, 27 Feb] <Siti <',
  ],
  ['somebody without a name has none', read(['2026-02-27', say('bot')]), '[Jum, 27 Feb] <'],
  ['what is no date stays as it came', read(['kemarin', say(nrp)]), '[kemarin] >'],
] as const)
  test(what, () => expect(items.join(' ')).toBe(expected));

test('deleted messages are shown, times are local, and every item has a key of its own', () => {
  const chats = [
    say(nrp, { deletedAt: '2026-03-01T23:00:00Z' }),
    say(nrp, { id: '', sendAt: '' }),
    say(nrp, { id: '' }),
  ];
  const items = toChatItems([{ date: '2026-03-01', chats }], nrp, now);
  expect(items.flatMap((item) => ('message' in item ? item.message.time : []))).toEqual(['5:05 AM', '', '5:05 AM']);
  // One badge and three messages make four items. The two messages without an id get their keys
  // from the date and their place in the list: `2026-03-01-2` and `2026-03-01-3`.
  expect(new Set(items.map(({ key }) => key)).size).toBe(4);
});
