/*
 * Counts the lines that the toolkit reports, ignoring the line height.
 */
import type { LaidOutLines } from './types';

export const laidOutLines: LaidOutLines = (_, onLines) => ({
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.length),
});
