import { throughGateway } from '@/config/gateway';
import { isWebAddress } from '@/utils/webAddress';
import type { WebViewProps } from './types';

/**
 * What a page needs to be signed on. It can't lead the application's own window elsewhere, and telephone, mail and new
 * windows are the browser's business.
 */
const permissions =
  'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-modals allow-downloads';

export function WebView({ url, title, onLoadEnd }: WebViewProps) {
  if (!isWebAddress(url)) return null;
  const src = throughGateway(url);
  // Its cookies need its own origin. Where that is the application's, as behind the practice gateway, it could read the token.
  const isForeign = new URL(src).origin !== location.origin;
  return (
    <iframe
      title={title}
      src={src}
      sandbox={isForeign ? `${permissions} allow-same-origin` : permissions}
      onLoad={onLoadEnd}
      style={{ flex: 1, border: 0 }}
    />
  );
}
