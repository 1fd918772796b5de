import { useCallback, useRef, useState } from 'react';
import { alert } from '@/platform/alerts';
import { files } from '@/platform/files';
import { share } from '@/platform/share';
import type { Download } from '@/platform/types';
import { describeFailure, failureText } from '@/utils/failure';
import { requestStoragePermission } from './storagePermission';
import { withFreePath } from './withFreePath';

const TIMEOUT_MS = 60_000;

const plainWords = [
  ['canceled', 'Download was canceled'],
  ['network', 'Network error. Please check your connection'],
  ['404', 'File not found on server'],
] as const;

function inPlainWords(failure: unknown) {
  const message = failureText(failure);
  const [, text] = plainWords.find(([sign]) => message.includes(sign)) ?? [];
  return text ? new Error(text) : failure;
}

type Options = {
  /** Instead of alerts and an offer to share the file, the phone's own notification tells of it, with this text. */
  description?: string;
};

/** Downloads a PDF into the public downloads folder and offers it to other applications. `DownloadModal` shows it. */
export function useDownload({ description }: Options = {}) {
  const [downloadProgress, setDownloadProgress] = useState(0);
  const [isDownloading, setIsDownloading] = useState(false);
  const newest = useRef<ReturnType<typeof startDownload>>(undefined);

  const reset = useCallback(() => {
    newest.current = undefined;
    setIsDownloading(false);
    setDownloadProgress(0);
  }, []);

  function cancelDownload() {
    newest.current?.cancel();
    reset();
  }

  /**
   * Gives the saved file's path, or nothing when an alert has already told why there is none. Fails with a message to show.
   */
  const handleDownload = useCallback(
    async (url: string, filename: string) => {
      const isQuiet = description !== undefined;
      if (!(await requestStoragePermission())) {
        if (isQuiet) console.log('Storage permission denied');
        else alert('Permission Denied', 'Storage permission is required to download files');
        return;
      }
      const name = filename.replace(/[\\/\p{Cc}]/gu, '_'); // it may hold a person's name
      const download = startDownload(url, name, (percent) => {
        if (newest.current === download) setDownloadProgress(percent);
      });
      newest.current = download;
      setIsDownloading(true);

      let path: string;
      try {
        path = await download.saved;
      } catch (failure) {
        console.log('Download failed:', describeFailure(failure));
        if (!isQuiet && failure instanceof RefusedDownload) alert('Download Failed', failure.message);
        throw inPlainWords(failure);
      } finally {
        if (newest.current === download) reset();
      }

      if (isQuiet) {
        await files.announce(path, description);
        return path;
      }
      if (!(await files.exists(path))) {
        alert('File tidak ditemukan setelah download');
        return;
      }
      await offer(path, name);
      return path;
    },
    [description, reset],
  );

  return { downloadProgress, isDownloading, handleDownload, cancelDownload };
}

/** The server has answered, but not with the file. */
class RefusedDownload extends Error {}

function startDownload(url: string, filename: string, onProgress: (percent: number) => void) {
  let isCanceled = false;
  let transfer: Download | undefined;

  const saved = withFreePath(filename, async (toPath) => {
    if (isCanceled) throw new Error('canceled');
    let path = toPath;
    try {
      transfer = files.download({
        url,
        toPath,
        timeoutMs: TIMEOUT_MS,
        onProgress: (received, expected) => onProgress(expected > 0 ? Math.round((received * 100) / expected) : 0),
      });
      const reply = await transfer.done;
      path = reply.path;
      if (reply.status === 200 && reply.isWebPage) throw new Error('network: a hotspot answers with its own page');
      if (reply.status === 200) return path;
      throw new RefusedDownload(`Server returned status ${reply.status}`);
    } catch (failure) {
      // An error page or a part of the file, if anything was written at all.
      await files.remove(path).catch(() => {});
      throw failure;
    }
  });

  const cancel = () => {
    isCanceled = true;
    transfer?.cancel();
  };
  return { saved, cancel };
}

async function offer(path: string, filename: string) {
  try {
    await share.open({ url: `file://${path}`, title: 'Save your file', type: 'application/pdf', filename });
  } catch (failure) {
    const text = failureText(failure);
    if (!text.includes('User did not share')) alert('Gagal membagikan file', text);
  }
}
