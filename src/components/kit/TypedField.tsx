import type { ComponentProps } from 'react';
import { BorderLabel } from '../BorderLabel';
import { TextInput } from './TextInput';

type Props = Omit<ComponentProps<typeof TextInput>, 'value'> & {
  label: string;
  /** Nothing until something has been typed, which is not the same as a text that was taken back. */
  value?: string;
};

/** A text whose label comes with the first letter, and stays when all are gone. */
export const TypedField = ({ label, placeholder = label, value, ...input }: Props) => (
  <BorderLabel label={value === undefined ? '' : label}>
    <TextInput {...input} placeholder={placeholder} value={value ?? ''} />
  </BorderLabel>
);
