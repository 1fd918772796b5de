/*
 * Wraps two record pickers for hosts that write "no choice" as "". On the way in "" becomes
 * `undefined`, and on the way out `undefined` becomes "" again, so neither side sees the other's
 * convention.
 */
import { memo, useCallback } from 'react';
import { useLoad } from '@/components/useLoad';
import { useApp } from '@/context';
import { alertFailure } from '@/platform/alerts';
import { fetchGroupLeaders, type GroupLeader } from '@/services/operation/preUseCheck';
import type { AvailableUnit } from '@/services/operation/units';
import { EquipmentList } from './EquipmentList';
import { RecordPicker } from './RecordPicker';

type Props<Item> = {
  val?: Item | '';
  /** Gets "" for no choice. */
  onSet: (choice: Item | '') => void;
  /**
   * Reached by typing exactly "Logout" into the search; "logout" is an ordinary search.
   */
  onLogout?: () => void;
};

const nameOf = ({ nama }: GroupLeader) => nama;

/** Who may approve the check of the unit that is about to start. */
export const ForemanList = memo(({ val, onSet, onLogout }: Props<GroupLeader>) => {
  // A missing `cn` becomes "", both in the request and in the dependencies of the load.
  const cn = useApp((app) => app.activityData.cn ?? '');
  const nrp = useApp((app) => app.userData.nrp);
  // Both arguments are repeated as dependencies, because the list belongs to this pair of values.
  const leaders = useLoad(() => fetchGroupLeaders(cn, nrp), [cn, nrp], { onFailure: alertFailure });
  // Pressing CHANGE arrives here without a leader, and the host gets "".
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

/** The same for units, by their code numbers. */
export const GlList = ({ val, onSet, onLogout }: Props<AvailableUnit>) => (
  <EquipmentList val={val || undefined} onSet={(unit) => onSet(unit ?? '')} onLogout={onLogout} />
);
