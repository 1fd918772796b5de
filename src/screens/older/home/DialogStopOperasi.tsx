/*
 * Puts two fields into an `OperationDialog` and holds no state of its own. Visibility, values and
 * both handlers come from the owner, and `useStopOperation` returns an object with exactly these
 * props. Text flows from each field to its setter, and confirming takes no arguments because the
 * owner has the values by then.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { sanitizeHm } from '@/utils/sanitizeHm';
import { DialogField } from './DialogField';
import { OperationDialog } from './OperationDialog';

type Props = {
  hmStopDialogVisible: boolean;
  /** What the fields open with: the entries of a stop that has failed. */
  hmStop?: string;
  parkingLocation?: string;
  /**
   * Receives the reading after `sanitizeHm`, while the field goes on showing the raw text. The two
   * can therefore differ. The parking place is passed on as typed.
   */
  setHmStop: (reading: string) => void;
  setParkingLocation: (location: string) => void;
  confirmHmStop: () => void;
  hideHmStopDialog: () => void;
};

/** Asks for the meter's reading and the parking place when a unit stops. */
export const DialogStopOperasi = ({
  hmStopDialogVisible,
  hmStop,
  parkingLocation,
  setHmStop,
  setParkingLocation,
  confirmHmStop,
  hideHmStopDialog,
}: Props) => (
  <OperationDialog
    visible={hmStopDialogVisible}
    title="STOP OPERASI"
    titleStyle={styles.title}
    onConfirm={confirmHmStop}
    onCancel={hideHmStopDialog}
    style={styles.card}
  >
    <DialogField
      placeholder="HM/KM Stop"
      defaultValue={hmStop}
      keyboardType="numeric"
      onChangeText={(text) => setHmStop(sanitizeHm(text))}
    />
    <DialogField placeholder="Lokasi Parkir" defaultValue={parkingLocation} onChangeText={setParkingLocation} />
  </OperationDialog>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: 15 },
  title: { marginBottom: 20, fontSize: 25, textAlign: 'center', color: colors.goldenTangerine },
});
