import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';

/** How much of the screen the keyboard covers above the system's navigation bar; 0 while it is hidden. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(keyboard.getHeight);
  useEffect(() => {
    const offs = [keyboard.onShown((event) => setHeight(event.height)), keyboard.onHidden(() => setHeight(0))];
    return () => {
      for (const off of offs) off();
    };
  }, []);
  return height;
}
