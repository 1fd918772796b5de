import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { permissions } from '@/platform/permissions';
import { share } from '@/platform/share';
import { storage } from '@/platform/storage';
import { decryptLine, encryptLine, loadCipher, newDataKey, sealDataKey } from './logCipher';
import { maskSensitive } from './maskSensitive';
import { isStarting, whenIdle } from './start';

export type LogEntry = {
  timestamp: string;
  level: 'INFO' | 'WARN' | 'ERROR' | 'DEBUG';
  tag: string;
  message: string;
  data?: unknown;
};

const HEADER = 'TARVOLOG1:';
const MAX_BYTES = 512_000;
const folder = () => `${files.documentsDir}/logs`;
/** The active file first, then ever older ones. */
const paths = () => ['app_log.txt', 'app_log_1.txt', 'app_log_2.txt'].map((name) => `${folder()}/${name}`);

/** Opens the active file. It is never stored, so a file of an earlier process can't be continued. */
let dataKey: Uint8Array | undefined;

/** Whatever touches the files takes its turn, so that no two of them rotate or start a file at once. */
let queue: Promise<unknown> = Promise.resolve();
function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const turn = queue.then(work);
  queue = turn.catch(() => {});
  return turn;
}

async function startFile() {
  const [active = '', previous = '', oldest = ''] = paths();
  if (!(await files.exists(folder()))) await files.mkdir(folder());
  if (await files.exists(active)) {
    if (await files.exists(oldest)) await files.remove(oldest);
    if (await files.exists(previous)) await files.rename(previous, oldest);
    await files.rename(active, previous);
  }
  dataKey = undefined;
  const key = newDataKey();
  try {
    await files.writeText(active, `${HEADER}${sealDataKey(key)}\n`);
  } catch (failure) {
    // A full phone leaves an empty file. The next entry would start another one, and push the older ones out.
    await files.remove(active).catch(() => {});
    throw failure;
  }
  dataKey = key;
  return key;
}

async function append(entry: LogEntry) {
  const [active = ''] = paths();
  await loadCipher();
  const bytes = dataKey ? await files.size(active) : 0;
  const key = dataKey && bytes > 0 && bytes < MAX_BYTES ? dataKey : await startFile();
  await files.appendText(active, `${encryptLine(JSON.stringify(entry), key)}\n`);
}

/** Entries of a start wait here: the cipher takes long to load, so the first page goes first. */
const waiting: LogEntry[] = [];
const MOST_WAITING = 200;

const flush = () => Promise.all(waiting.splice(0).map((entry) => inTurn(() => append(entry)).catch(() => {})));

/** To seal a long reply takes as long as to draw it, and the page that has waited for it goes first. */
const untilDrawn = () => new Promise((resolve) => setTimeout(resolve, 100));

/** Never fails: an entry that can't be written is lost. */
async function write(level: LogEntry['level'], tag: string, message: string, data?: unknown) {
  try {
    waiting.push({ timestamp: new Date().toISOString(), level, tag, message, data: maskSensitive(data) });
  } catch {}
  // An error may be the last that this process tells.
  if (level === 'ERROR' || waiting.length > MOST_WAITING) await flush();
  else if (!isStarting()) await untilDrawn().then(flush);
  else if (waiting.length === 1) whenIdle(flush);
}

async function readText(path: string) {
  try {
    return await files.readText(path);
  } catch {
    return '';
  }
}

/** All that the files hold, still sealed, the oldest first. */
async function readRawLogs() {
  await flush();
  return inTurn(async () => {
    let text = '';
    for (const path of paths().reverse()) text += await readText(path);
    return text;
  });
}

export const Logger = {
  info: (tag: string, message: string, data?: unknown) => write('INFO', tag, message, data),
  warn: (tag: string, message: string, data?: unknown) => write('WARN', tag, message, data),
  error: (tag: string, message: string, data?: unknown) => write('ERROR', tag, message, data),
  debug: (tag: string, message: string, data?: unknown) => write('DEBUG', tag, message, data),

  /** What this process has written into the active file; older files open only with the recipient's key. */
  async readAllLogs(): Promise<LogEntry[]> {
    const lines = (await readRawLogs()).split('\n');
    return lines.flatMap((line) => {
      const text = dataKey && line.trim() && !line.startsWith(HEADER) ? decryptLine(line, dataKey) : null;
      try {
        return text === null ? [] : [JSON.parse(text)];
      } catch {
        return [];
      }
    });
  },

  clearLogs() {
    waiting.length = 0;
    return inTurn(async () => {
      dataKey = undefined;
      for (const path of paths()) if (await files.exists(path)) await files.remove(path);
    });
  },

  async shareLogs() {
    const text = await readRawLogs();
    if (!text.trim()) throw new Error('No logs to share');
    const filename = `tarvo_logs_${Date.now()}.txt`;
    const path = `${files.documentsDir}/${filename}`;
    try {
      await files.writeText(path, text);
      await share.open({ url: `file://${path}`, title: 'Tarvo App Logs', type: 'text/plain', filename });
    } catch (failure) {
      const { message } = failure as Error;
      if (message && !message.includes('User did not share')) throw failure;
    } finally {
      await files.remove(path).catch(() => {});
    }
  },
};

/** Puts the sealed log where its user can pick it up and send it to the support. */
export async function exportToPublicFolder() {
  const filename = `tarvo_logs_${new Date().toISOString().replace(/[:.]/g, '-')}.txt`;
  const isAndroid = device.os === 'android';
  if (isAndroid && (device.apiLevel ?? 0) < 29) {
    const answer = await permissions.request('WRITE_EXTERNAL_STORAGE');
    if (answer !== 'granted') throw new Error('Storage permission denied');
  }
  const path = `${isAndroid ? files.downloadsDir : files.documentsDir}/${filename}`;
  const text = await readRawLogs();
  if (!text.trim()) throw new Error('No logs to export');
  await files.writeText(path, text);
  return { path, folderName: isAndroid ? 'Downloads' : 'Files app → On My iPhone → Tarvo Team' };
}

/** Functions of the record do not survive as JSON, so its operations stay out. */
export const logAppStateSnapshot = (state: object) =>
  Logger.info('STATE_SNAPSHOT', 'App Context State Snapshot', state);

const SNAPSHOT_KEYS = [
  'userToken',
  'deviceId',
  'siteId',
  'isPublicNetwork',
  'featureDomains',
  'sites',
  'biometric_nrp',
  'biometric_enabled',
  'biometric_site_id',
];

export async function logStorageSnapshot() {
  const stored = await storage.multiGet(SNAPSHOT_KEYS);
  await Logger.info('ASYNCSTORAGE_SNAPSHOT', 'Key-value store snapshot', Object.fromEntries(stored));
}
