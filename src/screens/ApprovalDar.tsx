/*
 * Approves daily reports in batches, by giving `BatchApproval` their kind and the page's route.
 */
import type { PageProps } from '@/context/navigation';
import { BatchApproval } from './approval/batch/BatchApproval';
import { dailyReport } from './approval/batch/kinds/dailyReport';

const ApprovalDar = ({ route }: PageProps<'ApprovalDar'>) => <BatchApproval kind={dailyReport} route={route} />;
export default ApprovalDar;
