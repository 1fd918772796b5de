import { memo, useCallback, useState } from 'react';
import { useLoad } from '@/components/useLoad';
import { alertFailure } from '@/platform/alerts';
import { type AvailableUnit, fetchAvailableUnits } from '@/services/operation/units';
import { colors } from '@/theme/colors';
import { RecordPicker, type RecordPickerProps } from './RecordPicker';

type Props = RecordPickerProps<AvailableUnit> & { onLogout?: () => void };

const codeOf = ({ code_number }: AvailableUnit) => code_number;

/** A unit that can be operated. Others take units all the time, so that whoever changes the choice gets a new list. */
export const EquipmentList = memo(({ val, onSet, onLogout }: Props) => {
  const units = useLoad(fetchAvailableUnits, [], { onFailure: alertFailure });
  const { isLoading, isRefreshing, load } = units;
  /** Chosen, but not taken up by the host yet. */
  const [isHandedOver, setIsHandedOver] = useState(false);

  const choose = useCallback(
    (unit?: AvailableUnit) => {
      setIsHandedOver(unit !== undefined);
      if (!unit) void load();
      onSet(unit);
    },
    [onSet, load],
  );

  return (
    <RecordPicker
      val={val}
      onSet={choose}
      records={{ ...units, isLoading: isLoading || isRefreshing || isHandedOver }}
      nameOf={codeOf}
      title="CODE NUMBER"
      placeholder="Type here ..."
      searchColor={colors.blue}
      afterChoice="search"
      isQuiet
      canRefresh={false}
      logout={{ hint: 'Logout from the account', onLogout }}
    />
  );
});
