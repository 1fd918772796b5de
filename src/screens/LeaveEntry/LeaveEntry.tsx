import { useEffect } from 'react';
import { LoadedContent, LoadingIndicator, PageContainer, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import type { PageProps } from '@/context/navigation';
import { useLeaving } from '@/context/useLeaving';
import { alert } from '@/platform/alerts';
import { fetchLeaveFormData } from '@/services/ess/leave';
import { failureText } from '@/utils/failure';
import { LeaveApplication } from './LeaveApplication';

const header = { title: 'Pengajuan Cuti', subtitle: 'Ajukan permohonan cuti Anda' };

/** Where an employee applies for leave, unless an earlier application is still on its way. */
export function LeaveEntry({ route }: PageProps<'LeaveEntry'>) {
  const nrp = useApp((app) => app.userData.nrp);
  const onGoBack = route.params?.onGoBack;
  const close = useLeaving(onGoBack);
  const form = useLoad(() => fetchLeaveFormData(nrp), [nrp], {
    reloadsWhenLate: true, // an application from an earlier visit may have been the last
    onFailure: (failure) => alert('Error', `Terjadi kesalahan: ${failureText(failure)}`),
  });

  const hasAsked = form.data === null;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is said once
  useEffect(() => {
    if (hasAsked) alert('Oops!', 'Anda sudah mengajukan cuti sebelumnya.', [{ text: 'OK', onPress: close }]);
  }, [hasAsked]);

  if (form.data) return <LeaveApplication {...header} form={form.data} onGoBack={onGoBack} onClose={close} />;
  return (
    <PageContainer {...header} onBack={close}>
      <LoadedContent {...form}>
        <LoadingIndicator />
      </LoadedContent>
    </PageContainer>
  );
}
