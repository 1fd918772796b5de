/*
 * Lists evaluations as cards, each with a link to open. The constant tells `useLinkedApprovals`
 * where to fetch them, which fields hold dates and status, and how to open a link; what the hook
 * returns is spread into the cards.
 */
import { PageContainer } from '@/components/kit';
import type { PageProps } from '@/context/navigation';
import { useLeaving } from '@/context/useLeaving';
import { alert } from '@/platform/alerts';
import { links } from '@/platform/links';
import { fetchEvaluations } from '@/services/approval/linkedApprovals';
import { ApprovalCards } from './approval/ApprovalCards';
import { type LinkedKind, useLinkedApprovals } from './approval/LinkedApproval';

const evaluations: LinkedKind = {
  fetch: fetchEvaluations,
  dates: ['date_start', 'date_end'],
  status: 'status_kontrak',
  link: 'Buka Tautan Penilaian',
  question: 'Anda akan membuka tautan penilaian ?',
  async open(url) {
    try {
      // Awaited inside the try, since otherwise a rejected opening would slip past the catch and
      // no alert would appear.
      await links.openURL(url);
    } catch {
      alert('Error', `Failed to open URL: ${url}`);
    }
  },
};

/** The evaluations at the end of contracts. */
export default function ApprovalPenilaianScreen({ route }: PageProps<'ApprovalPenilaian'>) {
  const leave = useLeaving(route.params?.goHome);
  const approvals = useLinkedApprovals(evaluations);
  return (
    <PageContainer title="Penilaian Akhir Kontrak" onBack={leave}>
      <ApprovalCards {...approvals} />
    </PageContainer>
  );
}
