import type { PageProps } from '@/context/navigation';
import { Confirmation } from './Confirmation';

/** The last look at a purchase before it is paid. */
export const PPOBPurchaseScreen = ({ route: { params } }: PageProps<'PPOBPurchase'>) =>
  params?.product && params.customerNumber ? <Confirmation purchase={params} /> : null;
