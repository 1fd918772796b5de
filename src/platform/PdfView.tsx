import { throughGateway } from '@/config/gateway';
import { isWebAddress } from '@/utils/webAddress';
import type { PdfViewProps } from './types';

/** The browser's own viewer, which shows nothing in a sandboxed frame. */
export const PdfView = ({ url, title, onLoad }: PdfViewProps) =>
  isWebAddress(url) ? (
    <iframe title={title} src={throughGateway(url)} onLoad={() => onLoad?.()} style={{ flex: 1, border: 0 }} />
  ) : null;
