/*
 * Lets the user pick a storage and hands its name to the shared application state before the
 * caller moves on. The choice stays local until it is confirmed, so closing the dialog leaves the
 * shared storage as it was.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, Overlay, PickerBox, Text } from '@/components/kit';
import { useApp } from '@/context';
import { keyboard } from '@/platform/keyboard';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import type { ServerOption } from '@/utils/serverOption';

type Props = {
  visible: boolean;
  storages?: ServerOption[];
  isLoading: boolean;
  onClose: () => void;
  /** The shared `oilGreaseStorage` is the chosen one by now. */
  onConfirm: () => void;
};

/** Asks from which storage the next lubricant comes. It opens again with the last choice. */
export function StorageDialog({ visible, storages, isLoading, onClose, onConfirm }: Props) {
  const setOilGreaseStorage = useApp((app) => app.setOilGreaseStorage);
  // The choice outlives a closing because `LubHistoryScreen` keeps the dialog mounted and merely
  // switches `visible`.
  const [storage, setStorage] = useState<ServerOption>();

  function hide() {
    keyboard.dismiss();
    onClose();
  }
  // The order matters: the storage is set before `onConfirm` navigates, so the page that opens
  // finds the new one. It is the name that is stored, not the code.
  function goToTransaction({ name }: ServerOption) {
    setOilGreaseStorage(name);
    hide();
    onConfirm();
  }

  // The buttons appear only with a choice, so `goToTransaction` has a storage to work with.
  // Without one, the backdrop still closes the dialog.
  return (
    <Overlay visible={visible} label="Pilih Storage" onClose={hide} onBackdropPress={hide} style={styles.card}>
      <Text role="heading" aria-level={2} style={styles.title}>
        Pilih Storage
      </Text>
      <PickerBox label="STORAGE" options={storages} value={storage} onChoose={setStorage} isLoading={isLoading} />
      {storage && (
        <View style={styles.buttons}>
          <Button
            label="Confirm"
            backgroundColor={colors.primary}
            onPress={() => goToTransaction(storage)}
            containerStyle={styles.button}
          />
          <Button
            label="Cancel"
            backgroundColor={colors.white}
            foregroundColor={greys.text}
            onPress={hide}
            containerStyle={styles.button}
          />
        </View>
      )}
    </Overlay>
  );
}

/**
 * The card takes 90% of the window until it reaches 480, at a width of about 533.
 */
const styles = StyleSheet.create({
  card: { gap: 16, width: '90%', maxWidth: 480, padding: 20, borderRadius: 16, backgroundColor: colors.white },
  title: { fontSize: 18, fontWeight: '700', color: greys.title },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, width: 'auto' },
});
