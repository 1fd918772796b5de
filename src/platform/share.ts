/*
 * Opens no sheet: notes title and file name, then resolves.
 */
import { phone } from './phone';
import type { Share } from './types';

export const share: Share = {
  open: async ({ title, filename }) => void phone.asked.push(`share: ${title}, ${filename}`),
};
