/*
 * Hands the file's address, title and MIME type to the system's sheet.
 */
import { shareAsync } from 'expo-sharing';
import type { Share } from './types';

export const share: Share = {
  open: ({ url, title, type }) => shareAsync(url, { dialogTitle: title, mimeType: type }),
};
