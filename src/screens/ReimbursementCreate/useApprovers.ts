/*
 * Loads the possible approvers for an employee and organization, and again when either changes.
 * Failures are logged, and the returned load lets the form offer another try.
 */
import { useLoad } from '@/components/kit';
import { fetchApprovalConfigs, setReimbursementOrganizationId } from '@/services/ess/reimbursement';
import { describeFailure } from '@/utils/failure';

/** Who can be asked to approve. */
export function useApprovers(nrp: string, organizationId?: string) {
  async function loadApprovers() {
    // Without an nrp the list is empty and no request is made.
    if (!nrp) return [];
    setReimbursementOrganizationId(organizationId);
    return fetchApprovalConfigs(nrp);
  }
  return useLoad(loadApprovers, [nrp, organizationId], {
    onFailure: (failure) => console.error('approval config error', describeFailure(failure)),
  });
}
