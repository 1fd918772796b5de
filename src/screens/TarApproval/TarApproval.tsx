/*
 * Keeps a choice for each report by its id and sends all of them in one request. The decisions are
 * derived from glList on each render, so they stay in the order that Items needs to match them by
 * index. A successful sending opens the thanks, a failed one leaves the choices as they are.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { PageContainer } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { useGetGlList } from '@/context/useGetGlList';
import type { TarDecision } from '@/services/approval/technicalReports';
import { Items } from './Items';
import { SendButton } from './SendButton';
import { ThanksDialog } from './ThanksDialog';
import { useUpdateBulkGl } from './useUpdateBulkGl';

/** Decides technical analysis reports in one batch. Whatever is left alone waits on. */
export function TarApproval() {
  const navigation = useStack();
  const isInFront = useIsFocused();
  const { glList } = useGetGlList({ loadsOnce: true });
  const { updateBulkGl, loading } = useUpdateBulkGl();
  const [choices, setChoices] = useState<ReadonlyMap<TarDecision['id'], TarDecision['status']>>(new Map());
  const [isSent, setIsSent] = useState(false);

  // With ids 1, 2 and 3 and only 2 set to YES, this gives POSTPONED, YES, POSTPONED. A choice
  // whose report is no longer in the list is not sent.
  const updateBulkGlData = glList.map(({ id }): TarDecision => ({ id, status: choices.get(id) ?? 'POSTPONED' }));
  // Copies the map, as React would skip the render if it got the same object back.
  const handleUpdateBulkGlData = useCallback(
    ({ id, status }: TarDecision) => setChoices((choices) => new Map(choices).set(id, status)),
    [],
  );

  async function handleUpdateBulkGl() {
    const { success, message } = await updateBulkGl({ taReports: updateBulkGlData });
    if (success) setIsSent(true);
    else console.error('Update failed:', message);
  }

  function leaveFor(page: 'Home' | 'ApprovalTar') {
    setIsSent(false);
    navigation.replace(page);
  }

  return (
    <PageContainer title="Persetujuan TAR" onBack={() => navigation.goBack()}>
      <Items glList={glList} updateBulkGlData={updateBulkGlData} handleUpdateBulkGlData={handleUpdateBulkGlData} />
      <SendButton isSending={loading} onPress={handleUpdateBulkGl} />
      {/* Whoever looks at a report meanwhile is thanked on the way back. */}
      <ThanksDialog
        visible={isSent && isInFront}
        onHome={() => leaveFor('Home')}
        onBack={() => leaveFor('ApprovalTar')}
      />
    </PageContainer>
  );
}
