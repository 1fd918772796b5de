/*
 * Asks for a parking place in a dialog that its owner opens through a ref. The typed text goes
 * straight to the owner on every change, so nothing is left to hand over when CONFIRM is pressed.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { DialogField } from './DialogField';
import { OperationDialog } from './OperationDialog';

type Props = {
  /** The dialog shows and hides by this alone: it keeps its own flag. */
  ref: Ref<{ show: () => void; hide: () => void }>;
  setParkingLocation: (location: string) => void;
  /**
   * Confirming does not hide the dialog. The owner calls `hide` once it accepts the place.
   */
  confirmParkingLocation: () => void;
};

export function DialogParkingLocation({ ref, setParkingLocation, confirmParkingLocation }: Props) {
  const [isVisible, setIsVisible] = useState(false);
  const hideParkingLocationDialog = () => setIsVisible(false);
  // The empty list keeps one handle for the component's whole life. That is sound because React's
  // state setters never change, so the handle cannot go stale.
  useImperativeHandle(ref, () => ({ show: () => setIsVisible(true), hide: () => setIsVisible(false) }), []);
  return (
    <OperationDialog
      visible={isVisible}
      title="Parking Location"
      titleStyle={styles.title}
      onConfirm={confirmParkingLocation}
      onCancel={hideParkingLocationDialog}
      style={styles.card}
    >
      <DialogField placeholder="Lokasi Parkir" onChangeText={setParkingLocation} />
    </OperationDialog>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 5 }, title: { margin: 12, fontSize: 18 } });
