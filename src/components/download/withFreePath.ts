import { files } from '@/platform/files';

/** Chosen, but perhaps not written yet. */
const inUse = new Set<string>();

/**
 * Hands `write` a path in the downloads folder at which nothing lies: report.pdf, else report(1).pdf, report(2).pdf and
 * so on. Until `write` is done, nobody else gets that path.
 */
export async function withFreePath<T>(filename: string, write: (path: string) => Promise<T>) {
  const stem = filename.replace('.pdf', '');
  let path = `${files.downloadsDir}/${filename}`;
  for (let copy = 1; (await files.exists(path)) || inUse.has(path); copy++)
    path = `${files.downloadsDir}/${stem}(${copy}).pdf`;
  inUse.add(path);
  try {
    return await write(path);
  } finally {
    inUse.delete(path);
  }
}
