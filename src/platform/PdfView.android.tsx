import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { throughGateway } from '@/config/gateway';
import { colors } from '@/theme/colors';
import { isWebAddress } from '@/utils/webAddress';
import type { PdfViewProps } from './types';

/** Loaded at first use: the module is missing in Expo's own client, where the rest of the application still runs. */
const loadViewer = () => (require('react-native-pdf') as typeof import('react-native-pdf')).default;

const TIMEOUT_MS = 60_000;

/** Page by page from top to bottom. A file that has been read before comes from the viewer's cache. */
export function PdfView({ url, title, onLoad, onPageChange, onPressLink, onError }: PdfViewProps) {
  const [isFetchedAnew, setIsFetchedAnew] = useState(false);
  if (!isWebAddress(url)) return null;
  const Viewer = loadViewer();
  return (
    <View accessible aria-label={title} style={styles.fill}>
      <Viewer
        key={String(isFetchedAnew)}
        source={{ uri: throughGateway(url), cache: !isFetchedAnew }}
        trustAllCerts={false}
        enablePaging
        renderActivityIndicator={() => <Arriving onSilence={() => onError?.(new Error('The server has gone quiet'))} />}
        onLoadComplete={onLoad}
        onPageChanged={onPageChange}
        onPressLink={onPressLink}
        // The cache keeps whatever came, a hotspot's own page too: only a file that is new can't be read at all.
        onError={(failure) => (isFetchedAnew ? onError?.(failure) : setIsFetchedAnew(true))}
        style={styles.fill}
      />
    </View>
  );
}

/** Drawn again whenever more of the file has come. The package waits for ever once a connection stands. */
function Arriving({ onSilence }: { onSilence: () => void }) {
  const end = useEffectEvent(onSilence);
  useEffect(() => {
    const timer = setTimeout(() => end(), TIMEOUT_MS);
    return () => clearTimeout(timer);
  });
  return <ActivityIndicator size="large" color={colors.primary} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
