import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { colors } from '@/theme/colors';
import { isWebAddress } from '@/utils/webAddress';
import { fetchFile } from './fetchFile';
import type { PdfViewProps } from './types';

const TIMEOUT_MS = 60_000;
const HEADER_BYTES = 1024; // viewers look no further for the mark

export const PdfView = (props: PdfViewProps) => (isWebAddress(props.url) ? <Frame key={props.url} {...props} /> : null);

/**
 * The browser's own viewer. It shows nothing in a sandboxed frame, and this one is part of the application: a web page in it
 * could read the token. So it never opens the address itself, but what came from there, as a PDF whatever it is.
 */
function Frame({ url, title, onLoad, onError }: PdfViewProps) {
  const [src, setSrc] = useState('');
  const fail = useEffectEvent((failure: unknown) => onError?.(failure));

  useEffect(() => {
    const { done, cancel } = fetchFile({ url, timeoutMs: TIMEOUT_MS });
    let isOpen = true;
    let address = '';
    async function show() {
      const { status, data } = await done;
      const isPdf = (await data.slice(0, HEADER_BYTES).text()).includes('%PDF');
      if (status !== 200 || !isPdf) throw new Error(`The server has answered without a PDF, with status ${status}`);
      if (!isOpen) return;
      address = URL.createObjectURL(new Blob([data], { type: 'application/pdf' }));
      setSrc(address);
    }
    show().catch((failure) => isOpen && fail(failure));
    return () => {
      isOpen = false;
      cancel();
      URL.revokeObjectURL(address);
    };
  }, [url]);

  if (!src)
    return <ActivityIndicator size="large" color={colors.primary} accessibilityLabel={title} style={{ flex: 1 }} />;
  return <iframe title={title} src={src} onLoad={() => onLoad?.()} style={{ flex: 1, border: 0 }} />;
}
