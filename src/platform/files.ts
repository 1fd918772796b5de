/*
 * Keeps files in a map from path to content, which starts empty with each page load. Folders don't
 * exist here: a path is just a key, and `mkdir` does nothing. Reading, renaming and removing an
 * unknown path reject through `existing`, while `size` answers 0 for it.
 */
import { fetchFile } from './fetchFile';
import { phone } from './phone';
import type { Files } from './types';

const downloadsDir = '/storage/emulated/0/Download';
type File = { content: string | Blob; size: number };

const contents = new Map<string, File>();
/**
 * The size is in bytes of UTF-8, not in characters: "é" counts as 2.
 */
const toFile = (content: string | Blob): File => ({ content, size: new Blob([content]).size });

function existing(path: string) {
  const file = contents.get(path);
  if (!file) throw new Error(`No such file: ${path}`);
  return file;
}

/** Kept in memory; what goes to the downloads folder is also saved by the browser. */
function write(path: string, content: string | Blob) {
  contents.set(path, toFile(content));
  if (!path.startsWith(downloadsDir) || typeof document === 'undefined') return;
  const url = URL.createObjectURL(typeof content === 'string' ? new Blob([content]) : content);
  Object.assign(document.createElement('a'), { href: url, download: path.slice(downloadsDir.length + 1) }).click();
  // The browser may still be reading the blob after the click, so its address is released a minute
  // later.
  setTimeout(() => URL.revokeObjectURL(url), 60_000);
}

export const files: Files = {
  documentsDir: '/documents',
  downloadsDir,
  exists: async (path) => contents.has(path),
  mkdir: async () => {},
  size: async (path) => contents.get(path)?.size ?? 0,
  readText: async (path) => new Response(existing(path).content).text(),
  writeText: async (path, text) => write(path, text),
  async appendText(path, text) {
    const { content, size } = contents.get(path) ?? toFile('');
    // Only the new text is measured: 5 bytes added to a file of 100 give 105, without counting the
    // old ones again.
    contents.set(path, { content: `${content}${text}`, size: size + toFile(text).size }); // a log grows line by line
  },
  async rename(from, to) {
    contents.set(to, existing(from));
    contents.delete(from);
  },
  async remove(path) {
    existing(path);
    contents.delete(path);
  },
  download({ toPath, ...options }) {
    const { done, cancel } = fetchFile(options);
    const saved = done.then(({ status, data }) => {
      // The phone writes whatever arrives; the browser must not save an error page among somebody's files.
      const isWebPage = data.type.startsWith('text/html');
      if (status === 200 && !isWebPage) write(toPath, data);
      else contents.set(toPath, toFile(data));
      // Even an error page is kept in memory by now, so the returned path can be read whatever the
      // status.
      return { status, path: toPath, isWebPage };
    });
    return { done: saved, cancel };
  },
  announce: async (path, description) => void phone.asked.push(`notification: ${description}, ${path}`),
};
