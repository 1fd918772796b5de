/*
 * Reads the picked address into a blob and appends it under the given type and name.
 */
import type { AttachFile } from './types';

export const attachFile: AttachFile = async (body, part, { uri, name, type }) => {
  const picked = await (await fetch(uri)).blob();
  body.append(part, new Blob([picked], { type }), name);
};
