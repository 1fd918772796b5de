/*
 * Wraps the shared text input with the look of the dialogs and keeps the typed text in its own
 * state. Every change goes into that state first and then to the owner.
 */
import { useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { type Frame, TextInput } from '@/components/kit/TextInput';
import { colors } from '@/theme/colors';

type Props = Pick<TextInputProps, 'defaultValue' | 'placeholder' | 'keyboardType'> & {
  onChangeText: (text: string) => void;
};

const frame: Frame = { radius: 5, edge: colors.grey, focusedEdge: colors.deepgray, error: colors.darkOrange };

/** Keeps showing what was typed, whatever its owner makes of it. */
export function DialogField({ defaultValue = '', onChangeText, ...input }: Props) {
  // The default is read on mounting only. A later change of `defaultValue` leaves the field as it
  // is.
  const [typed, setTyped] = useState(defaultValue);
  function change(text: string) {
    setTyped(text);
    onChangeText(text);
  }
  return (
    <TextInput
      {...input}
      value={typed}
      onChangeText={change}
      frame={frame}
      containerStyle={styles.field}
      inputStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({ field: { width: 'auto', margin: 12 }, text: { fontSize: 18 } });
