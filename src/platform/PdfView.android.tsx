import { ActivityIndicator, StyleSheet } from 'react-native';
import { throughGateway } from '@/config/gateway';
import { colors } from '@/theme/colors';
import { isWebAddress } from '@/utils/webAddress';
import type { PdfViewProps } from './types';

/** Loaded at first use: the module is missing in Expo's own client, where the rest of the application still runs. */
const loadViewer = () => (require('react-native-pdf') as typeof import('react-native-pdf')).default;

/** Page by page from top to bottom. A file that has been read before comes from the viewer's cache. */
export function PdfView({ url, onLoad, onPageChange, onError }: PdfViewProps) {
  if (!isWebAddress(url)) return null;
  const Viewer = loadViewer();
  return (
    <Viewer
      source={{ uri: throughGateway(url), cache: true }}
      trustAllCerts={false}
      enablePaging
      renderActivityIndicator={() => <ActivityIndicator size="large" color={colors.primary} />}
      onLoadComplete={onLoad}
      onPageChanged={onPageChange}
      onError={onError}
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
