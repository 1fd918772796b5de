/*
 * Runs the logger against the platform's files and checks rotation, order, masking, sealing and
 * the delay during a start. Entries are read back either with `openLog`, or with `readAllLogs`,
 * which opens only those of the current key.
 */
import { expect, test } from '@playwright/test';
import { files } from '@/platform/files';
import { openLog } from '../../sandbox/openLog.ts';
import { exportToPublicFolder, Logger } from './Logger';
import { beginStart, endStart } from './start';

const active = '/documents/logs/app_log.txt';
const previous = '/documents/logs/app_log_1.txt';
const oldest = '/documents/logs/app_log_2.txt';

// Drops waiting entries, files and the key, so the next entry starts a file as in a new process.
test.beforeEach(() => Logger.clearLogs());

test('a process starts a file of its own and pushes the oldest one out', async () => {
  await files.writeText(active, 'of the last start');
  await files.writeText(previous, 'older');
  await files.writeText(oldest, 'oldest');
  await Logger.info('TEST', 'first');
  // A header with the sealed key, then exactly one entry.
  expect(await files.readText(active)).toMatch(/^TARVOLOG1:[A-Za-z0-9+/=]{140}\n\S+\n$/);
  expect(await files.readText(previous)).toBe('of the last start');
  expect(await files.readText(oldest)).toBe('older');
});

test('on a full phone entries are lost, and the older files stay', async () => {
  await files.writeText(active, 'of the last start');
  await files.writeText(previous, 'older');
  const { writeText } = files;
  // Leaves an empty file before it fails. If that file stayed, every further entry would rotate
  // again, and three would push both older files out.
  files.writeText = async (path) => {
    await writeText(path, '');
    throw new Error('write failed: ENOSPC (No space left on device)');
  };
  for (const message of ['first', 'second', 'third']) await Logger.info('TEST', message);
  files.writeText = writeText;
  expect(await files.readText(previous)).toBe('of the last start');
  expect(await files.readText(oldest)).toBe('older');
});

test('entries come in order, masked, and only the recipient opens them all', async () => {
  // The first entry waits to be written, while an error flushes at once and takes it along, in
  // order.
  await Promise.all([
    Logger.info('TEST', 'Selamat pagi ☀', { user: { nrp: '12345', password: 'rahasia' } }),
    Logger.error('TEST', 'no data'),
  ]);
  const { path, folderName } = await exportToPublicFolder();
  const [first, second] = await openLog(await files.readText(path));
  expect(folderName).toBe('Downloads');
  expect(first).toMatchObject({
    level: 'INFO',
    message: 'Selamat pagi ☀',
    data: { user: { nrp: '12345', password: '***' } },
  });
  // JSON drops an undefined `data`, key included.
  expect(Object.keys(second ?? {})).toEqual(['timestamp', 'level', 'tag', 'message']);
  expect(await Logger.readAllLogs()).toHaveLength(2);
});

test('a file that has grown to 512000 bytes is followed by a new one', async () => {
  // Base64 makes about 533,000 characters of it. Size is checked before appending, so this entry
  // stays whole and the next one rotates.
  await Logger.info('TEST', 'x'.repeat(400_000)); // more than the limit once it is base64
  await Logger.info('TEST', 'after');
  const log = (await files.readText(previous)) + (await files.readText(active));
  expect(log.match(/TARVOLOG1:/g)).toHaveLength(2);
  expect((await openLog(log)).at(-1)?.message).toBe('after');
  expect(await Logger.readAllLogs()).toHaveLength(1); // the older file's key is gone
});

test('what a start tells is written afterwards, or once somebody asks for it', async () => {
  // Node has no `requestIdleCallback`, so a timer runs the callback.
  globalThis.requestIdleCallback = (run) => Number(setTimeout(run));
  const messages = async () => (await openLog(await files.readText(active))).map(({ message }) => message);
  beginStart();
  await Logger.info('TEST', 'first');
  await Logger.info('TEST', 'second');
  expect(await files.exists(active)).toBe(false);
  await exportToPublicFolder();
  expect(await messages()).toEqual(['first', 'second']);
  // The export has emptied the waiting list, so this entry is again the first and schedules a
  // flush of its own.
  await Logger.info('TEST', 'third');
  endStart();
  await expect.poll(messages).toEqual(['first', 'second', 'third']);
});

test('nothing to export is a failure', async () => {
  await expect(exportToPublicFolder()).rejects.toThrow('No logs to export');
});
