import { useCallback, useState } from 'react';
import { useOnFocus } from '@/context/useOnFocus';
import { onBack } from '@/platform/backButton';

/** The records of a list that are selected. Those of a list that was loaded anew are not. The back button ends it. */
export function useSelection<Item>(items: readonly Item[]) {
  const [marked, setMarked] = useState<readonly Item[]>([]);
  const selected = marked.filter((item) => items.includes(item));
  const isSelecting = selected.length > 0;

  const clear = useCallback(() => setMarked([]), []);
  const handleSelect = useCallback(
    (item: Item) =>
      setMarked((marked) => (marked.includes(item) ? marked.filter((other) => other !== item) : [...marked, item])),
    [],
  );

  useOnFocus(
    useCallback(() => {
      if (!isSelecting) return;
      function handleBackButtonClick() {
        clear();
        return true;
      }
      return onBack(handleBackButtonClick);
    }, [isSelecting, clear]),
  );

  return { selected, isSelecting, clear, handleSelect, selectAll: () => setMarked(items) };
}
