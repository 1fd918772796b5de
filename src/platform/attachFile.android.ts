import type { AttachFile } from './types';

/** The toolkit takes such a record for a file. */
export const attachFile: AttachFile = async (body, part, file) => body.append(part, file as unknown as Blob);
