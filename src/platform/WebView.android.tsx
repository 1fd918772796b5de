import { useRef, useState } from 'react';
import { WebView as SystemView } from 'react-native-webview';
import { throughGateway } from '@/config/gateway';
import { isWebAddress } from '@/utils/webAddress';
import { links } from './links';
import type { WebViewProps } from './types';
import { noteOrigin } from './WebSweeper.android';

const EVERY_ORIGIN = ['*']; // or the package would decide by itself what opens outside

/** A page that is too much for the phone ends every renderer, and would load for ever. */
const MOST_RELOADS = 5;

/** Whether the view goes there. Telephone, mail and application links open what the phone has for them, if anything. */
function follow(url: string) {
  if (isWebAddress(url)) return true;
  links.openURL(url).catch(() => {});
  return false;
}

/** Scripts, cookies and the cache are on by default, and the cookies last. */
export function WebView({ url, title, onLoadEnd }: WebViewProps) {
  const view = useRef<SystemView<object>>(null);
  const [reloads, setReloads] = useState(0);

  /** There is one view: what asks for a new window opens in it. The address goes in as data, whatever it holds. */
  function openWindow(url: string) {
    if (url && follow(url)) view.current?.injectJavaScript(`window.location.href = ${JSON.stringify(url)}; true;`);
  }

  if (!isWebAddress(url)) return null;
  return (
    <SystemView<object>
      key={reloads} // a view whose renderer Android has ended stays white
      ref={view}
      accessibilityLabel={title}
      source={{ uri: throughGateway(url) }}
      originWhitelist={EVERY_ORIGIN}
      onShouldStartLoadWithRequest={({ url }) => follow(url)}
      setSupportMultipleWindows
      javaScriptCanOpenWindowsAutomatically
      onOpenWindow={({ nativeEvent }) => openWindow(nativeEvent.targetUrl)}
      domStorageEnabled
      mixedContentMode="compatibility"
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      onLoadStart={({ nativeEvent }) => noteOrigin(nativeEvent.url)}
      onLoadEnd={onLoadEnd}
      onRenderProcessGone={() => setReloads((reloads) => Math.min(reloads + 1, MOST_RELOADS))}
      onError={(event) => {
        event.preventDefault(); // the system's own error page is in the user's language
        console.error('Page failed to load:', event.nativeEvent.code, event.nativeEvent.description);
      }}
      onHttpError={({ nativeEvent }) => console.error('Page failed to load: HTTP', nativeEvent.statusCode)}
    />
  );
}
