/*
 * Approves permits in batches; what sets them apart lies in the kind given to `BatchApproval`.
 */
import type { PageProps } from '@/context/navigation';
import { BatchApproval } from './approval/batch/BatchApproval';
import { permit } from './approval/batch/kinds/permit';

const ApprovalIzinScreen = ({ route }: PageProps<'ApprovalIzin'>) => <BatchApproval kind={permit} route={route} />;
export default ApprovalIzinScreen;
