import type { ComponentRef, Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { greys } from '@/theme/greys';

type Props = Omit<TextInputProps, 'multiline'> & {
  ref?: Ref<ComponentRef<typeof TextInput>>;
  /** Of one line. */
  minHeight: number;
  /** What is longer scrolls. */
  maxHeight: number;
};

/** For a message in a chat: it grows as it is typed. */
export const MessageField = ({ minHeight, maxHeight, style, ...input }: Props) => (
  <TextInput
    aria-label={input.placeholder}
    placeholderTextColor={greys.hint}
    {...input}
    multiline
    style={[styles.field, { minHeight, maxHeight }, style]}
  />
);

const styles = StyleSheet.create({
  field: { flex: 1, minWidth: 0, fontFamily: 'Poppins', includeFontPadding: false },
});
