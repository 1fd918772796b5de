/*
 * Lists decrees as cards whose links open outside the app, in the older card layout.
 * `useLinkedApprovals` fetches them as the constant describes and supplies the remaining props of
 * the cards.
 */
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { fetchDecrees } from '@/services/approval/linkedApprovals';
import { OlderApprovalCards } from './approval/ApprovalCards';
import { type LinkedKind, useLinkedApprovals } from './approval/LinkedApproval';
import { openLinkOutside } from './approval/openLinkOutside';

const decrees: LinkedKind = {
  fetch: fetchDecrees,
  dates: ['tgl_efektif'],
  status: 'keterangan',
  link: 'Buka Tautan Approval',
  isButton: true,
  question: 'Anda akan membuka tautan approval ?',
  open: openLinkOutside,
};

/** The decrees on promotions, moves and contracts. */
export default function ApprovalSk() {
  const { navigate } = useStack();
  const approvals = useLinkedApprovals(decrees);

  function goHome(home: 'Home') {
    // Started but not awaited, so going home is not held up by the reload.
    void appStore.getState().getOprData();
    navigate(home);
  }
  return <OlderApprovalCards title="Approval SK" ke="Home" onKeyPress={goHome} {...approvals} />;
}
