import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { create } from 'zustand';
import { storage } from './storage';

const KEY = 'visited ';

/** Pages keep more than cookies, each origin for itself alone. So the phone remembers which there are. */
export function noteOrigin(url: string) {
  const [origin] = /^https?:\/\/[^/?#]+/i.exec(url) ?? [];
  if (origin) storage.setItem(KEY + origin, '').catch(() => {});
}

/** Still to be swept. */
const useOrigins = create<string[]>(() => []);

export async function sweepWebStorage() {
  const keys = await storage.getAllKeys();
  const origins = keys.filter((key) => key.startsWith(KEY)).map((key) => key.slice(KEY.length));
  useOrigins.setState(origins, true);
}

const SWEEP_MS = 3000;
const sweepingPage = `<script>
  localStorage.clear();
  indexedDB.databases().then((all) => all.forEach(({ name }) => indexedDB.deleteDatabase(name)));
  navigator.serviceWorker?.getRegistrations().then((all) => all.forEach((worker) => worker.unregister()));
  globalThis.caches?.keys().then((names) => names.forEach((name) => caches.delete(name)));
</script>`;

/**
 * The packages have no function that clears what pages have stored. Only a page can, at its own origin: this one stands
 * there unseen, without a request, one origin after the other. Whoever has opened no page pays nothing for it.
 */
export function WebSweeper() {
  const [origin] = useOrigins();
  const view = useRef<WebView<object>>(null);

  useEffect(() => {
    if (!origin) return;
    const timer = setTimeout(() => useOrigins.setState(([, ...others]) => others, true), SWEEP_MS);
    return () => clearTimeout(timer);
  }, [origin]);

  if (!origin) return null;
  return (
    <View aria-hidden style={styles.unseen}>
      <WebView<object>
        key={origin}
        ref={view}
        source={{ html: sweepingPage, baseUrl: origin }}
        onLoadEnd={() => view.current?.clearCache(true)} // of all pages
      />
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
