/*
 * Keeps a text on one line, shrinking its letters to fit.
 */
import type { OneLine } from './types';

export const oneLine: OneLine = { numberOfLines: 1, adjustsFontSizeToFit: true };
