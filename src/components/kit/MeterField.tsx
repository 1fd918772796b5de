import type { ComponentProps } from 'react';
import { sanitizeHm } from '@/utils/sanitizeHm';
import { TextInput } from './TextInput';

type Props = Omit<ComponentProps<typeof TextInput>, 'keyboardType' | 'onChangeText'> & {
  onChangeText: (reading: string) => void;
};

/** Takes the reading of an hour meter or a kilometre counter, with a point or a comma, and keeps the number as a text. */
export const MeterField = ({ onChangeText, ...field }: Props) => (
  <TextInput {...field} keyboardType="numeric" onChangeText={(text) => onChangeText(sanitizeHm(text))} />
);
