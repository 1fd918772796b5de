import { useLayoutEffect, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { caret } from '@/platform/caret';

/**
 * Returns `onChange` for a field that groups its digits while they are typed, and keeps the caret with them. `edit` gives the
 * digits of the edited text, and the place of the caret in the text that the field shows next.
 */
export function useGroupedEntry(
  edit: (text: string, caret: number) => { digits: string; caret: number },
  onDigits: (digits: string) => void,
) {
  const [last, setLast] = useState<{ field: TextInputChangeEvent['currentTarget']; caret: number }>();

  useLayoutEffect(() => {
    if (last) caret.place(last.field, last.caret);
  }, [last]);

  return (event: TextInputChangeEvent) => {
    const edited = edit(event.nativeEvent.text, caret.positionIn(event));
    setLast({ field: event.currentTarget, caret: edited.caret });
    onDigits(edited.digits);
  };
}
