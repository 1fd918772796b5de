import { type ComponentRef, type Ref, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import { scrollToField } from './scrollToField';

/** What a field gets that may have to be corrected. */
export type Mark = { ref?: Ref<ComponentRef<typeof View>>; error?: boolean };

/**
 * Leads to the entry that keeps a form from being sent: it can be screens away from the button. `mistake` is the first one,
 * as the entries are now. `show` scrolls to its field, and marks it until it is right.
 */
export function useMistake<Entry extends string>(mistake: Entry | undefined) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const field = useRef<ComponentRef<typeof View>>(null);
  const [marked, setMarked] = useState<Entry>();
  return {
    /** Of the page. */
    scroll,
    show() {
      setMarked(mistake);
      scrollToField(scroll.current, field.current);
    },
    markOf: (entry: Entry): Mark | undefined =>
      entry === mistake ? { ref: field, error: entry === marked } : undefined,
  };
}
