import { StyleSheet, View } from 'react-native';
import { greys } from '@/theme/greys';
import { LoadingIndicator } from '../LoadingIndicator';
import { Overlay } from '../Overlay';
import { Text } from '../Text';

type Props = {
  visible: boolean;
  /** In percent; 0 while the size is unknown. */
  progress: number;
  /** The system's back button, and Escape: the way to cancel. */
  onClose: () => void;
};

/** Covers the page while a file arrives. */
export const DownloadModal = ({ visible, progress, onClose }: Props) => (
  <Overlay visible={visible} label="Downloading..." onClose={onClose} style={styles.card}>
    <Text style={styles.title}>Downloading...</Text>
    <View style={styles.spinner}>
      <LoadingIndicator />
    </View>
    <Text style={styles.progress}>{progress > 0 ? `${progress}%` : 'Please wait...'}</Text>
  </Overlay>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 16,
    minWidth: 200,
    maxWidth: 300,
    padding: 24,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  title: { fontSize: 16, fontWeight: '600', color: '#111827' },
  spinner: { width: 50, height: 50 },
  progress: { fontSize: 14, color: greys.text },
});
