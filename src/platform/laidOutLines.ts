import type { LaidOutLines } from './types';

/** In a browser the toolkit tells a text's height alone. */
export const laidOutLines: LaidOutLines = (lineHeight, onLines) => ({
  onLayout: ({ nativeEvent }) => onLines(Math.round(nativeEvent.layout.height / lineHeight)),
});
