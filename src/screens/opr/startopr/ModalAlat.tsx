/*
 * Puts the equipment list into a dialog that can be confirmed only while a unit is held. A pick
 * goes straight to setUnit, so closing carries no unit.
 */
import { EquipmentList, PickerDialog } from '@/components/kit';
import type { AvailableUnit } from '@/services/operation/units';

type Props = {
  unitDialogVisible: boolean;
  hideUnitDialog: () => void;
  EquipmentObj?: AvailableUnit;
  setUnit: (unit?: AvailableUnit) => void;
};

export const ModalAlat = ({ unitDialogVisible, hideUnitDialog, EquipmentObj, setUnit }: Props) => (
  <PickerDialog
    visible={unitDialogVisible}
    title="Pilih Alat"
    canConfirm={EquipmentObj !== undefined}
    onClose={hideUnitDialog}
  >
    <EquipmentList val={EquipmentObj} onSet={setUnit} />
  </PickerDialog>
);
