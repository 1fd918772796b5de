/*
 * Loads the supervisors for the current public name and lets the user pick one. A failed load
 * raises an alert and leaves a button for another try.
 */
import { memo } from 'react';
import { PickerBox, TextButton, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { getSupervisors } from '@/services/fin/technicalReports';
import { textOf } from '@/utils/reply';
import { type ServerOption, toServerOptions } from '@/utils/serverOption';
import { Section } from './Section';
import type { DetailInfoProps } from './tarReport';

const sayFailure = () => alert('Pesan', 'Ada kendala waktu mengambil data, mohon ulangi atau coba lain kali');

/** Who has supervised the work. */
export const NamaPengawasSection = memo(({ handleSetDetailInfo, value }: DetailInfoProps) => {
  const publicName = useApp(publicNameOf);
  const { data, isLoading, hasFailed, load } = useLoad(
    async () => toServerOptions(await getSupervisors(publicName), 'nrp', 'nama'),
    [publicName],
    { onFailure: sayFailure },
  );
  // Both are needed: the name is shown and checked for completeness, while the number is what the
  // report sends.
  function choose({ name, code }: ServerOption) {
    handleSetDetailInfo('supervisorName', name);
    handleSetDetailInfo('nrp', textOf(code));
  }
  // An empty value selects nothing, even if an option had an empty name. Until the options are
  // there, nothing is selected either.
  return (
    <Section title="NAMA PENGAWAS">
      <PickerBox
        label="Pilih Pengawas"
        options={data}
        value={data?.find(({ name }) => value && name === value)}
        onChoose={choose}
        isLoading={isLoading}
      />
      {hasFailed && <TextButton title="Coba lagi" type="secondary" onPress={load} />}
    </Section>
  );
});
