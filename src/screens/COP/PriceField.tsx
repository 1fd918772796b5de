/*
 * Shows a price in grouped digits while its caller keeps the bare digits. Each change goes through
 * editPrice, which returns the new digits and a place for the caret: the digits go up through
 * onChange, and the caret is set once the regrouped text has been rendered.
 */
import { useLayoutEffect, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { Text, TextInput } from '@/components/kit';
import { caret } from '@/platform/caret';
import { greys } from '@/theme/greys';
import { groupDigits } from '@/utils/rupiah';
import { editPrice } from './figures';

type Props = {
  label: string;
  /** Its digits. */
  price: string;
  onChange: (price: string) => void;
};

/** A price that is grouped while it is typed. */
export function PriceField({ label, price, onChange }: Props) {
  // Remembers the field and the caret of the last edit; undefined until something is typed, so the
  // caret is left alone on first render.
  const [edit, setEdit] = useState<{ field: TextInputChangeEvent['currentTarget']; caret: number }>();

  // The caret can be placed only after the new text is in the field, since regrouping may change
  // its length. A layout effect runs before the screen is painted, which keeps the caret from
  // visibly jumping. Each edit is a new object, so this runs even when the caret's number has not
  // changed.
  useLayoutEffect(() => {
    if (edit) caret.place(edit.field, edit.caret);
  }, [edit]);

  return (
    <TextInput
      label={label}
      value={groupDigits(price)}
      placeholder="0"
      keyboardType="number-pad"
      prefix={<Text style={{ fontSize: 16, color: greys.muted }}>Rp</Text>}
      onChange={(event) => {
        // Here price is still the value before this edit, so editPrice can compare it with the
        // text that the field now holds.
        const edited = editPrice(price, event.nativeEvent.text, caret.positionIn(event));
        setEdit({ field: event.currentTarget, caret: edited.caret });
        onChange(edited.digits);
      }}
    />
  );
}
