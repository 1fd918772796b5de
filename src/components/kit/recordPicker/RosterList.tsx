/*
 * Loads the rosters and offers them in the shared record picker, with a way to log out.
 */
import { memo } from 'react';
import { useLoad } from '@/components/useLoad';
import { alertFailure } from '@/platform/alerts';
import { fetchRosters, type RosterRecord } from '@/services/operation/crew';
import { RecordPicker, type RecordPickerProps } from './RecordPicker';

type Props = RecordPickerProps<RosterRecord> & { onLogout?: () => void };

const nameOf = ({ roster }: RosterRecord) => roster;

/**
 * `afterChoice` is left at its default, "text": after a choice and CHANGE the typed text is still
 * in the field, but the whole list is shown until the next letter.
 */
export const RosterList = memo(({ val, onSet, onLogout }: Props) => {
  const rosters = useLoad(fetchRosters, [], { onFailure: alertFailure });
  return (
    <RecordPicker
      val={val}
      onSet={onSet}
      records={{ ...rosters, load: rosters.reload }}
      nameOf={nameOf}
      title="Roster"
      placeholder="Search roster"
      logout={{ hint: 'Keluar dari akun', onLogout }}
    />
  );
});
