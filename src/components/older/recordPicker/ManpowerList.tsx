/*
 * Offers the people who may be named in a given form, each with number and position below the
 * name. The choice itself stays with the host, whose `val` and `onSet` are passed straight on.
 */
import { memo } from 'react';
import { RecordPicker, type RecordPickerProps } from '@/components/kit/recordPicker/RecordPicker';
import { useLoad } from '@/components/useLoad';
import { useApp } from '@/context';
import { alertFailure } from '@/platform/alerts';
import { fetchManpower, type ManpowerRecord } from '@/services/older/records';
import { colors } from '@/theme/colors';

type Props = RecordPickerProps<ManpowerRecord> & {
  /** The form for which somebody is named, such as "ttaForm". */
  menu: string;
  onLogout?: () => void;
};

/**
 * Like `describe`, defined once outside the component, so that renders don't hand the picker new
 * functions.
 */
const nameOf = ({ nama }: ManpowerRecord) => nama;
const describe = ({ nrp, posisi }: ManpowerRecord) => `NRP: ${nrp}  Jabatan : ${posisi}`;

export const ManpowerList = memo(({ val, onSet, menu, onLogout }: Props) => {
  const nrp = useApp((app) => app.userData.nrp);
  // The request depends on both the form and the employee, so both are listed as its dependencies.
  const people = useLoad(() => fetchManpower(menu, nrp), [menu, nrp], { onFailure: alertFailure });
  return (
    <RecordPicker
      val={val}
      onSet={onSet}
      records={people}
      nameOf={nameOf}
      describe={describe}
      title="NAMA"
      placeholder="Ketik disini ..."
      searchColor={colors.blue}
      logout={{ hint: 'Keluar dari akun', onLogout }}
    />
  );
});
