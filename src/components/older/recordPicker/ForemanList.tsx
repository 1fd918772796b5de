/*
 * Offers the group leaders for the current unit and employee, and reports the one picked. It
 * translates between the host, which writes no choice as "", and `RecordPicker`, which uses
 * undefined.
 */
import { memo, useCallback } from 'react';
import { useLoad } from '@/components/useLoad';
import { useApp } from '@/context';
import { alertFailure } from '@/platform/alerts';
import { fetchGroupLeaders, type GroupLeader } from '@/services/operation/preUseCheck';
import { RecordPicker } from './RecordPicker';

type Props = {
  val?: GroupLeader | '';
  /** Gets "" for no choice. */
  onSet: (leader: GroupLeader | '') => void;
  onLogout?: () => void;
};

/**
 * Kept outside the component so that it stays the same function; `RecordPicker` filters again
 * whenever it changes.
 */
const nameOf = ({ nama }: GroupLeader) => nama;

/** Who may approve the check of the unit that is about to start. */
export const ForemanList = memo(({ val, onSet, onLogout }: Props) => {
  const cn = useApp((app) => app.activityData.cn ?? '');
  const nrp = useApp((app) => app.userData.nrp);
  const leaders = useLoad(() => fetchGroupLeaders(cn, nrp), [cn, nrp], { onFailure: alertFailure });
  // A stable callback lets the picker's memoised rows skip rendering while `onSet` stays the same.
  const choose = useCallback((leader?: GroupLeader) => onSet(leader ?? ''), [onSet]);
  return (
    <RecordPicker
      val={val || undefined}
      onSet={choose}
      records={leaders}
      nameOf={nameOf}
      title="NAMA PENGAWAS"
      placeholder="Ketik disini ..."
      logout={{ hint: 'Keluar dari akun', onLogout }}
    />
  );
});
