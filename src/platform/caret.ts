/*
 * Reads and sets the caret on the DOM input itself, with the text's end for a null `selectionEnd`.
 */
import type { Caret } from './types';

export const caret: Caret = {
  positionIn: ({ currentTarget, nativeEvent }) =>
    (currentTarget as unknown as HTMLInputElement).selectionEnd ?? nativeEvent.text.length,
  place: (field, position) => (field as unknown as HTMLInputElement).setSelectionRange(position, position),
};
