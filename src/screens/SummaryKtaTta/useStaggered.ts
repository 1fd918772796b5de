import { useEffect, useState } from 'react';

/** Hands a new value to several readers one after the other, each in a frame of its own: none of them has to draw them all. */
export function useStaggered<Value>(newest: Value, readers: number) {
  const [values, setValues] = useState(() => Array.from({ length: readers }, () => newest));
  const next = values.findIndex((value) => value !== newest);
  useEffect(() => {
    if (next < 0) return;
    const frame = requestAnimationFrame(() =>
      setValues((last) => last.map((value, place) => (place === next ? newest : value))),
    );
    return () => cancelAnimationFrame(frame);
  }, [next, newest]);
  return values;
}
