/*
 * Downloads a file through the gateway as a blob. One abort signal serves both the caller's
 * `cancel` and the silence timer, which hears of each progress event and is stopped on success and
 * failure alike.
 */
import axios from 'axios';
import { throughGateway } from '@/config/gateway';
import { awaitSilence } from '@/utils/silence';

type Options = { url: string; timeoutMs: number; onProgress?(received: number, expected: number): void };

/** A file for the browser's memory. Any HTTP status resolves; rejects with "canceled" or "network" in the message. */
export function fetchFile({ url, timeoutMs, onProgress }: Options) {
  const stop = new AbortController();
  const wait = awaitSilence(timeoutMs, () => stop.abort());
  const done = axios
    .get<Blob>(throughGateway(url), {
      responseType: 'blob',
      signal: stop.signal,
      validateStatus: () => true,
      onDownloadProgress: ({ loaded, total }) => {
        wait.hear();
        onProgress?.(loaded, total ?? 0);
      },
    })
    .catch((failure) => {
      // Both abort the same signal, so `wait.isOver` tells them apart: running out of time counts
      // as a network failure.
      throw new Error(axios.isCancel(failure) && !wait.isOver ? 'canceled' : `network: ${failure.message}`);
    })
    .finally(wait.stop);
  return { done, cancel: () => stop.abort() };
}
