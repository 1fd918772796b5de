/*
 * Takes the caret from the input event, or the text's end when no selection came with it.
 */
import type { TextInputInstance } from 'react-native';
import type { Caret } from './types';

export const caret: Caret = {
  positionIn: ({ nativeEvent: { selection, text } }) => selection?.end ?? text.length,
  place: (field, position) => (field as TextInputInstance).setSelection(position, position),
};
