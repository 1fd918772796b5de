import { Children, type PropsWithChildren, useEffect, useMemo, useState } from 'react';

/**
 * Draws the blocks of a long page one after the other, each in a frame of its own and behind whatever else is to be done:
 * a press or a reply never waits for more than one of them.
 */
export function InTurn({ children }: PropsWithChildren) {
  const blocks = useMemo(() => Children.toArray(children), [children]); // what is drawn already is not drawn again
  const [count, setCount] = useState(0);
  const isDone = count >= blocks.length;
  useEffect(() => {
    if (isDone) return;
    let idle = 0;
    const frame = requestAnimationFrame(() => {
      idle = requestIdleCallback(() => setCount(count + 1));
    });
    return () => {
      cancelAnimationFrame(frame);
      cancelIdleCallback(idle);
    };
  }, [count, isDone]);
  return blocks.slice(0, count);
}
