import { type ComponentProps, useLayoutEffect, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { caret } from '@/platform/caret';
import { greys } from '@/theme/greys';
import { groupDigits } from '@/utils/rupiah';
import { Text } from '../Text';
import { editPrice } from './editPrice';
import { TextInput } from './TextInput';

type Props = Pick<
  ComponentProps<typeof TextInput>,
  'aria-label' | 'label' | 'placeholder' | 'readOnly' | 'error' | 'errorMessage' | 'suffix'
> & {
  /** Its digits. */
  price: string;
  onChange: (price: string) => void;
};

/** An amount of rupiah, grouped while it is typed. */
export function PriceField({ price, onChange, placeholder = '0', ...field }: Props) {
  const [edit, setEdit] = useState<{ field: TextInputChangeEvent['currentTarget']; caret: number }>();

  useLayoutEffect(() => {
    if (edit) caret.place(edit.field, edit.caret);
  }, [edit]);

  return (
    <TextInput
      {...field}
      value={groupDigits(price)}
      placeholder={placeholder}
      keyboardType="number-pad"
      prefix={<Text style={{ fontSize: 16, color: greys.muted }}>Rp</Text>}
      onChange={(event) => {
        const edited = editPrice(price, event.nativeEvent.text, caret.positionIn(event));
        setEdit({ field: event.currentTarget, caret: edited.caret });
        onChange(edited.digits);
      }}
    />
  );
}
