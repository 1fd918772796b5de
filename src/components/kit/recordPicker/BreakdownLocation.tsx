/*
 * Loads the breakdown locations and hands them to the shared record picker, while the host keeps
 * the choice.
 */
import { memo } from 'react';
import { useLoad } from '@/components/useLoad';
import { alertFailure } from '@/platform/alerts';
import { type BreakdownLocationRecord, fetchBreakdownLocations } from '@/services/operation/breakdown';
import { RecordPicker, type RecordPickerProps } from './RecordPicker';

/**
 * Kept outside the component so that its identity lasts: the picker filters again, and redraws its
 * rows, whenever this function changes.
 */
const nameOf = ({ nama }: BreakdownLocationRecord) => nama;

/** Where a unit has broken down. */
export const BreakdownLocation = memo(({ val, onSet }: RecordPickerProps<BreakdownLocationRecord>) => {
  const places = useLoad(fetchBreakdownLocations, [], { onFailure: alertFailure });
  // `reload` takes the place of `load`, so pulling the list down calls it. After a choice the
  // search text is dropped, and CHANGE leads back to the whole list.
  return (
    <RecordPicker
      val={val}
      onSet={onSet}
      records={{ ...places, load: places.reload }}
      nameOf={nameOf}
      title="Breakdown Location"
      placeholder="Breakdown Location"
      searchIcon="book-search"
      afterChoice="nothing"
      isBand
    />
  );
});
