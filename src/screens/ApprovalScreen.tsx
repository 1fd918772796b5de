/*
 * Approves revisions in batches, by passing their kind and the route to `BatchApproval`.
 */
import type { PageProps } from '@/context/navigation';
import { BatchApproval } from './approval/batch/BatchApproval';
import { revision } from './approval/batch/kinds/revision';

const ApprovalScreen = ({ route }: PageProps<'Approval'>) => <BatchApproval kind={revision} route={route} />;
export default ApprovalScreen;
