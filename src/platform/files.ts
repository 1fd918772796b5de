import axios from 'axios';
import { throughGateway } from '@/config/gateway';
import { awaitSilence } from '@/utils/silence';
import { phone } from './phone';
import type { Files } from './types';

const downloadsDir = '/storage/emulated/0/Download';
const contents = new Map<string, string | Blob>();

function existing(path: string) {
  const content = contents.get(path);
  if (content === undefined) throw new Error(`No such file: ${path}`);
  return content;
}

/** Kept in memory; what goes to the downloads folder is also saved by the browser. */
function write(path: string, content: string | Blob) {
  contents.set(path, content);
  if (!path.startsWith(downloadsDir) || typeof document === 'undefined') return;
  const url = URL.createObjectURL(typeof content === 'string' ? new Blob([content]) : content);
  Object.assign(document.createElement('a'), { href: url, download: path.slice(downloadsDir.length + 1) }).click();
  setTimeout(() => URL.revokeObjectURL(url), 60_000);
}

export const files: Files = {
  documentsDir: '/documents',
  downloadsDir,
  exists: async (path) => contents.has(path),
  mkdir: async () => {},
  size: async (path) => new Blob([contents.get(path) ?? '']).size,
  readText: async (path) => new Response(existing(path)).text(),
  writeText: async (path, text) => write(path, text),
  appendText: async (path, text) => void contents.set(path, `${contents.get(path) ?? ''}${text}`),
  async rename(from, to) {
    contents.set(to, existing(from));
    contents.delete(from);
  },
  async remove(path) {
    existing(path);
    contents.delete(path);
  },
  download({ url, toPath, timeoutMs, onProgress }) {
    const stop = new AbortController();
    const wait = awaitSilence(timeoutMs, () => stop.abort());
    const done = axios
      .get<Blob>(throughGateway(url), {
        responseType: 'blob',
        signal: stop.signal,
        validateStatus: () => true,
        onDownloadProgress: ({ loaded, total }) => {
          wait.hear();
          onProgress?.(loaded, total ?? 0);
        },
      })
      .then(
        ({ status, data }) => {
          // The phone writes whatever arrives; the browser must not save an error page among somebody's files.
          const isWebPage = data.type.startsWith('text/html');
          if (status === 200 && !isWebPage) write(toPath, data);
          else contents.set(toPath, data);
          return { status, path: toPath, isWebPage };
        },
        (failure) => {
          throw new Error(axios.isCancel(failure) && !wait.isOver ? 'canceled' : `network: ${failure.message}`);
        },
      )
      .finally(wait.stop);
    return { done, cancel: () => stop.abort() };
  },
  announce: async (path, description) => void phone.asked.push(`notification: ${description}, ${path}`),
};
