import { printToFileAsync } from 'expo-print';
import { files } from './files';
import type { PrintPdf } from './types';

/** A4 in points. Without a text zoom of its own, a phone with large letters would print them as large. */
const paper = { width: 595, height: 842, textZoom: 100 };

export const printPdf: PrintPdf = async (html, name) => {
  const { uri } = await printToFileAsync({ html, ...paper });
  if (!uri) return;
  const printed = uri.replace('file://', '');
  const path = printed.replace(/[^/]+$/, `${name}.pdf`);
  await files.rename(printed, path);
  return path;
};
