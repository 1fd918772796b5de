/*
 * Edits a price held by the page as bare digits and shows it grouped. The field displays what
 * `price` gives, so an edit appears once the page has stored it.
 */
import type { ComponentProps } from 'react';
import { greys } from '@/theme/greys';
import { groupDigits } from '@/utils/rupiah';
import { Text } from '../Text';
import { useGroupedEntry } from '../useGroupedEntry';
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
  // The closure hands `editPrice` the price of this render, so that the new text and caret are
  // judged against what the field was showing.
  const enter = useGroupedEntry((text, caret) => editPrice(price, text, caret), onChange);
  return (
    <TextInput
      {...field}
      value={groupDigits(price)}
      placeholder={placeholder}
      keyboardType="number-pad"
      prefix={<Text style={{ fontSize: 16, color: greys.muted }}>Rp</Text>}
      onChange={enter}
    />
  );
}
