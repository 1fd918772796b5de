import { useEffect, useState } from 'react';

/** What is typed, once the user pauses for that many milliseconds. */
export function useSearchTerm(text: string, pause: number) {
  const [term, setTerm] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setTerm(text.trim()), pause);
    return () => clearTimeout(timer);
  }, [text, pause]);
  return term;
}
