/*
 * Approves leave requests in batches: the page only hands its kind and route to `BatchApproval`.
 */
import type { PageProps } from '@/context/navigation';
import { BatchApproval } from './approval/batch/BatchApproval';
import { leave } from './approval/batch/kinds/leave';

const ApprovalCutiScreen = ({ route }: PageProps<'ApprovalCuti'>) => <BatchApproval kind={leave} route={route} />;
export default ApprovalCutiScreen;
