import { throughGateway } from '@/config/gateway';
import { awaitSilence } from '@/utils/silence';
import { device } from './device';
import type { Files } from './types';

/** Loaded at first use: the module is missing in Expo's own client, where the rest of the application still runs. */
const blobUtil = () => (require('react-native-blob-util') as typeof import('react-native-blob-util')).default;

/** A work profile has its own. */
const downloadsDir = () => blobUtil().fs.dirs.LegacyDownloadDir;
/**
 * Android 10 alone closes the public folder to plain paths. A copy through its media store still gets in; the one in the
 * cache stays, as only that can be read and shared.
 */
const isClosed = (path: string) => device.apiLevel === 29 && path.startsWith(downloadsDir());

async function copyToDownloads(fromPath: string, toPath: string) {
  const name = toPath.slice(downloadsDir().length + 1);
  const mimeType = name.endsWith('.pdf') ? 'application/pdf' : 'text/plain';
  await blobUtil().MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType }, 'Download', fromPath);
}
const waitingRoom = (path: string) => `${blobUtil().fs.dirs.CacheDir}${path.slice(downloadsDir().length)}`;

export const files: Files = {
  get documentsDir() {
    return blobUtil().fs.dirs.DocumentDir;
  },
  get downloadsDir() {
    return downloadsDir();
  },
  exists: (path) => blobUtil().fs.exists(path),
  mkdir: (path) => blobUtil().fs.mkdir(path),
  size: (path) =>
    blobUtil()
      .fs.stat(path)
      .then(
        (stat) => Number(stat.size),
        () => 0,
      ),
  readText: (path) => blobUtil().fs.readFile(path, 'utf8'),
  async writeText(path, text) {
    const writePath = isClosed(path) ? waitingRoom(path) : path;
    await blobUtil().fs.writeFile(writePath, text, 'utf8');
    if (writePath !== path) await copyToDownloads(writePath, path);
  },
  async appendText(path, text) {
    await blobUtil().fs.appendFile(path, text, 'utf8');
  },
  async rename(from, to) {
    await blobUtil().fs.mv(from, to);
  },
  remove: (path) => blobUtil().fs.unlink(path),
  download({ url, toPath, timeoutMs, onProgress }) {
    const writePath = isClosed(toPath) ? waitingRoom(toPath) : toPath;
    const task = blobUtil().config({ path: writePath, timeout: timeoutMs }).fetch('GET', throughGateway(url));
    // The package waits for ever once a connection stands: a transfer that has gone quiet ends here.
    const wait = awaitSilence(timeoutMs, () => void task.cancel());
    task.progress((received, expected) => {
      wait.hear();
      onProgress?.(Number(received), Number(expected));
    });
    const done = task.then(
      async (reply) => {
        wait.stop();
        const { status, headers } = reply.info();
        const [, type = ''] = Object.entries(headers).find(([name]) => /^content-type$/i.test(name)) ?? [];
        const isWebPage = String(type).startsWith('text/html');
        if (writePath !== toPath && status === 200 && !isWebPage) await copyToDownloads(writePath, toPath);
        return { status, path: writePath, isWebPage };
      },
      async (failure: Error) => {
        wait.stop();
        await files.remove(writePath).catch(() => {}); // a part of the file, if any
        const isCanceled = /cancel/i.test(failure.message) && !wait.isOver;
        throw new Error(isCanceled ? 'canceled' : `network: ${failure.message}`);
      },
    );
    return { done, cancel: () => void task.cancel() };
  },
  /**
   * The phone's download manager gets the file when it is complete. Were it to fetch it, a hotspot's own page would pass for
   * the document: it tells neither status nor type.
   */
  async announce(path, description) {
    if (!path.startsWith(downloadsDir())) return; // on Android 10 the media store has listed it by now
    await blobUtil().android.addCompleteDownload({
      title: path.slice(downloadsDir().length + 1),
      description,
      mime: 'application/pdf',
      path,
      showNotification: true,
    });
  },
};
