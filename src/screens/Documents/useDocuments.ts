import { useCallback, useRef, useState } from 'react';
import { useApp } from '@/context';
import { useOnNews } from '@/context/useOnFocus';
import { alert } from '@/platform/alerts';
import { fetchUserDocuments, type SigningDocument } from '@/services/document';
import { describeFailure } from '@/utils/failure';

/**
 * The user's documents, asked for whenever the page comes to the front or a rejection arrives late. Unlike `useLoad` it keeps
 * nothing when that fails: an old list would still ask for signatures that have been given.
 */
export function useDocuments() {
  const nrp = useApp(({ userData }) => userData.nrp);
  const domains = useApp((app) => app.domains);
  const [documents, setDocuments] = useState<SigningDocument[]>([]);
  const [running, setRunning] = useState<'load' | 'refresh' | undefined>('load');
  const newest = useRef(0);

  const run = useCallback(
    async (kind: 'load' | 'refresh') => {
      const turn = ++newest.current;
      setRunning(kind);
      let found: SigningDocument[] = [];
      let hasFailed = false;
      try {
        found = await fetchUserDocuments(domains, nrp);
      } catch (failure) {
        console.error('Error fetching documents:', describeFailure(failure));
        hasFailed = true;
      }
      if (turn !== newest.current) return;
      setDocuments(found);
      setRunning(undefined);
      if (hasFailed && kind === 'load') alert('Error', 'Gagal mengambil data dokumen. Silakan coba lagi.');
    },
    [domains, nrp],
  );
  const refresh = useCallback(() => void run('refresh'), [run]);

  useOnNews(
    useCallback(() => {
      void run('load');
      return () => {
        newest.current++; // whoever has left hears nothing of it, and whoever returns asks again
      };
    }, [run]),
  );

  return { documents, isLoading: running === 'load', isRefreshing: running === 'refresh', refresh };
}
