import { type ComponentProps, useEffect, useState } from 'react';
import { advanceOf, describeReach, isOutOfReach, type Reach } from '@/utils/meterReading';
import { sanitizeHm } from '@/utils/sanitizeHm';
import { BorderLabel } from '../BorderLabel';
import { TextInput } from './TextInput';

type Props = Omit<ComponentProps<typeof TextInput>, 'keyboardType' | 'onBlur' | 'onChangeText'> & {
  onChangeText: (reading: string) => void;
  /** Without it every reading is fine. */
  reach?: Reach;
};

/** How long the eyes may be on the meter between two digits. */
const PAUSE = 1500;

/**
 * Takes the reading of an hour meter or a kilometre counter, with a point or a comma, and keeps the number as a text. One
 * that can't be right is marked, with what the meter may show.
 */
export function MeterField({ label = '', reach, value, onChangeText, ...field }: Props) {
  /** Where the typing has ended. A phone that hides its keyboard leaves the field focused. */
  const [left, setLeft] = useState(value);
  useEffect(() => {
    const timer = setTimeout(setLeft, PAUSE, value);
    return () => clearTimeout(timer);
  }, [value]);

  // "1" may still become 12700, but "127005" won't.
  const isDone = left === value || advanceOf(value, reach?.from) > 0;
  const isWrong = isDone && isOutOfReach(value, reach?.from, reach?.most);
  return (
    <BorderLabel label={label} limits={isWrong && reach ? describeReach(reach) : undefined}>
      <TextInput
        aria-label={field.placeholder ?? label}
        {...field}
        value={value}
        error={isWrong}
        keyboardType="numeric"
        onChangeText={(text) => onChangeText(sanitizeHm(text))}
        onBlur={() => setLeft(value)}
      />
    </BorderLabel>
  );
}
