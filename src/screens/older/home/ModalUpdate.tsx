/*
 * Shows a dark box with gold text over a dimmed page while the flag is set. It passes the overlay
 * no `onClose`, so there is no handler here that could react to a dismissal.
 */
import { StyleSheet } from 'react-native';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';

/** Only its owner takes it away, by clearing the flag. */
export const ModalUpdate = ({ reportWarnDialogVisible }: { reportWarnDialogVisible: boolean }) => (
  <Overlay visible={reportWarnDialogVisible} label="Updating..." dim="rgba(0, 0, 0, 0.3)" style={styles.box}>
    <Text style={styles.text}>Updating...</Text>
  </Overlay>
);

const styles = StyleSheet.create({
  box: { paddingVertical: 15, paddingHorizontal: 24, borderRadius: 5, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  text: { fontSize: 16, textAlign: 'center', color: 'gold' },
});
