/*
 * Tests the PDF export from the list of messages to the share sheet and the removal of the file.
 * The platform modules are imported as they are, and what they recorded or stored is read back:
 * the requests to the phone, the cached file and the alerts. The clock stands still, so file names
 * and printed times can be compared exactly.
 */
import { mock } from 'node:test';
import { expect, test } from '@playwright/test';
import { dropAlerts, useAlerts } from '@/platform/alerts';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { phone } from '@/platform/phone';
import { share } from '@/platform/share';
import { exportChatToPdf } from './exportChat';
import type { AiChatMessage } from './records';

/**
 * Built from local parts, with months counted from 0, so it prints as 5/3/2025, 09.05.00 in
 * whatever time zone the test runs.
 */
const now = new Date(2025, 2, 5, 9, 5).getTime();
const said = (role: AiChatMessage['role'], text: string, status: AiChatMessage['status'] = 'sent') =>
  ({ id: text, role, text, timestamp: now, status }) as const;

// Only Date is replaced. Timers stay real, and code that waits for them still goes on.
test.beforeEach(() => mock.timers.enable({ apis: ['Date'], now }));
const { os } = device;
test.afterEach(() => {
  mock.reset();
  device.os = os;
});

test('a conversation is shared as a document, whose file goes soon after', async () => {
  // Without a replacement function the mock merely records the calls, and the timers still start.
  const timers = mock.method(globalThis, 'setTimeout');
  const conversation = [
    said('user', 'Sisa <b>cuti</b>?\n*Tahun ini*'),
    said('ai', '*12* hari'),
    said('user', 'tidak terkirim', 'error'),
    said('user', 'menunggu', 'sending'),
  ];
  await exportChatToPdf([]);
  // The first call sets its flag before it first awaits, so the second returns at once and a
  // single share is recorded.
  await Promise.all([exportChatToPdf(conversation), exportChatToPdf(conversation)]); // a double tap
  expect(phone.asked).toEqual([`share: Export Chat AI, ai-chat-${now}.pdf`]);

  const path = `/cache/Print/ai-chat-${now}.pdf`;
  const [, body = ''] = (await files.readText(path)).split('<body>');
  // Splits at the tags except br and em, which stay in the text to show how it was formatted.
  // Asterisks survive in the user's message but become em in the answer, and the failed message is
  // absent.
  expect(body.split(/\s*<(?!br|\/?em)[^>]+>\s*/).filter(Boolean)).toEqual([
    'Chat Support - Riwayat Chat',
    'Diekspor: 5/3/2025, 09.05.00',
    'Anda • 5/3/2025, 09.05.00',
    'Sisa &lt;b&gt;cuti&lt;/b&gt;?<br>*Tahun ini*',
    'Chat Support • 5/3/2025, 09.05.00',
    '<em>12</em> hari',
    'Anda • 5/3/2025, 09.05.00',
    'menunggu',
  ]);
  // Runs the delayed removal by hand, found by its delay, instead of waiting a minute.
  timers.mock.calls.find(({ arguments: [, ms] }) => ms === 60_000)?.arguments[0]();
  expect(await files.exists(path)).toBe(false);
});

test('a failed export is told, a cancelled one is not', async () => {
  device.os = 'ios';
  dropAlerts();
  // The capitals check that a cancellation is recognised in either case. It comes first because
  // the alerts are dropped only once, before the loop.
  for (const [reason, notices] of [
    ['User CANCELLED', []],
    ['no space', ['Gagal export PDF']],
  ] as const) {
    mock.method(share, 'open', () => Promise.reject(new Error(reason)));
    await exportChatToPdf([said('user', 'halo')]);
    expect(useAlerts.getState().map(({ text }) => text)).toEqual(notices);
  }
});
