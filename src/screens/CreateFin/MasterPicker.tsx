/*
 * Loads the options of one master list and hands them to a picker, loading again when the master
 * changes. A failed load is only logged here; the remaining props pass through to the picker
 * untouched.
 */
import { PickerBox, useLoad } from '@/components/kit';
import { getMaster, type Master } from '@/services/fin/adjustments';
import { describeFailure } from '@/utils/failure';
import type { ServerOption } from '@/utils/serverOption';

type Props = { master: Master; label: string; value?: ServerOption; onChoose: (choice: ServerOption) => void };

/** One of the head office's companies, divisions or sites. */
export function MasterPicker({ master, ...picker }: Props) {
  const { data, isLoading } = useLoad(() => getMaster(master), [master], {
    onFailure: (failure) => console.warn(`Master ${master}:`, describeFailure(failure)),
  });
  return <PickerBox {...picker} options={data} isLoading={isLoading} />;
}
