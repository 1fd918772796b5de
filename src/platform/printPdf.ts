import { files } from './files';
import type { PrintPdf } from './types';

/** A browser prints on paper only, so the page itself is kept. */
export const printPdf: PrintPdf = async (html, name) => {
  const path = `/cache/Print/${name}.pdf`;
  await files.writeText(path, html);
  return path;
};
