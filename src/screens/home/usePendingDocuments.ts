import { useCallback, useState } from 'react';
import { useApp } from '@/context';
import { useOnNews } from '@/context/useOnFocus';
import { fetchUserDocuments } from '@/services/document';
import { describeFailure } from '@/utils/failure';

/** How many documents wait for the user's signature, read anew whenever the page comes to the front or an answer arrives late. */
export function usePendingDocuments() {
  const nrp = useApp(({ userData }) => userData.nrp);
  const domains = useApp((app) => app.domains);
  const [pendingCount, setPendingCount] = useState(0);

  useOnNews(
    useCallback(() => {
      if (!nrp) return;
      let isNewest = true;
      void fetchUserDocuments(domains, nrp)
        .then((documents) => documents.filter(({ status }) => status === 'YOUR_TURN').length)
        .catch((failure) => {
          console.error('Error fetching pending documents:', describeFailure(failure));
          return 0;
        })
        .then((count) => isNewest && setPendingCount(count));
      return () => {
        isNewest = false;
      };
    }, [nrp, domains]),
  );

  return { pendingCount };
}
