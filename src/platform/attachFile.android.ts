import { files } from './files';
import type { AttachFile } from './types';

/** Whether Android has removed a chosen file: they lie in the cache, which it clears when room runs short. */
async function isGone(uri: string) {
  const [, path] = /^file:\/\/(.*)/.exec(uri) ?? [];
  return path !== undefined && !(await files.exists(decodeURIComponent(path)));
}

/** The toolkit takes such a record for a file, and percent-encodes its name. Letters that need it become "_" before. */
export const attachFile: AttachFile = async (body, part, file) => {
  // If the module that looks for files is missing, the file counts as there.
  if (await isGone(file.uri).catch(() => false))
    throw new Error(`File sudah tidak ada di ponsel. Pilih lagi: ${file.name}`);
  const name = file.name.replace(/[^\w.!~*'()-]/gu, '_');
  body.append(part, { ...file, name } as unknown as Blob);
};
