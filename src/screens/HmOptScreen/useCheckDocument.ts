import { useCallback } from 'react';
import { useDownload } from '@/components/kit';
import { appStore } from '@/context';
import { siteApiOf } from '@/context/useSites';
import { describeFailure } from '@/utils/failure';

/** Downloads pre-use checks. A site has them on the public internet alone, whichever network was chosen. */
export function useCheckDocument() {
  const { handleDownload, downloadProgress, isDownloading } = useDownload({
    description: 'Downloading operating hours file',
  });

  const downloadDocument = useCallback(
    async (path: string) => {
      try {
        const siteApi = siteApiOf(appStore.getState(), true);
        await handleDownload(`${siteApi}/${path}`, 'operating-hours.pdf'); // the path goes as the site has sent it
      } catch (failure) {
        console.error('File download error:', describeFailure(failure));
      }
    },
    [handleDownload],
  );

  return { downloadProgress, isDownloading, downloadDocument };
}
