/*
 * Feeds latestReply small chats and compares the one text that it picks.
 */
import { expect, test } from '@playwright/test';
import { latestReply } from './reply';

/**
 * Spreading rest last lets a case override any field. The short form '02 09:00' becomes the time
 * 2026-03-02 09:00.
 */
const said = (sendAt: string, text: string, rest = {}) => ({
  ...{ id: sendAt, senderId: 'admin', senderName: 'Administrator', file: '', deletedAt: '' },
  sendAt: `2026-03-${sendAt}`,
  text,
  ...rest,
});

// The first case puts the newer message first, so taking the last in the list would fail it.
for (const [reason, messages, reply] of [
  ['the latest counts, wherever it stands', [said('02 09:00', ' Baik. '), said('01 10:00', 'Halo')], 'Baik.'],
  [
    "the employee's own are none",
    [said('01 10:00', 'Halo'), said('02 09:00', 'Terima kasih', { senderId: '12345' })],
    'Halo',
  ],
  [
    'nor are deleted and blank ones',
    [said('01 10:00', 'Halo', { deletedAt: '2026-03-01 11:00' }), said('02 09:00', '  ')],
    '',
  ],
  ['a picture says that it came', [said('02 09:00', ' ', { file: 'a.png' })], 'Administrator mengirim lampiran.'],
  ['nobody has answered', [], ''],
] as const)
  test(`administrator's reply: ${reason}`, () => {
    // Each message gets a day of its own, so the days must be joined before sorting.
    const days = messages.map((message) => ({ date: '', chats: [message] }));
    expect(latestReply(days, '12345')).toBe(reply);
  });
