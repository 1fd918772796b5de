import { useEffect, useState } from 'react';

/** What is typed, once the user pauses. */
export function useSearchTerm(text: string) {
  const [term, setTerm] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setTerm(text.trim()), 350);
    return () => clearTimeout(timer);
  }, [text]);
  return term;
}
