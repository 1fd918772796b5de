/*
 * Shows the chosen unit's code number with a green check, or a truck and an invitation while there
 * is none; a press calls `showCNDialog` in both cases, so a choice can be changed.
 */
import { Icon } from '@/components/kit';
import type { AvailableUnit } from '@/services/operation/units';
import { colors } from '@/theme/colors';
import { NORMAL } from '../preUseCheck/CheckMarks';
import { SelectorCard } from './SelectorCard';

type Props = { EquipmentObj?: AvailableUnit; showCNDialog: () => void };

export const InputAlat = ({ EquipmentObj, showCNDialog }: Props) => (
  <SelectorCard
    label={EquipmentObj ? 'Code Number' : 'Pilih Alat'}
    value={EquipmentObj?.code_number}
    glyph={
      <Icon
        name={EquipmentObj ? 'check-circle' : 'dump-truck'}
        size={24}
        color={EquipmentObj ? NORMAL : colors.primary}
      />
    }
    onPress={showCNDialog}
  />
);
