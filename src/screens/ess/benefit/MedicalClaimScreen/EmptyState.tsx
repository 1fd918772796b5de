/*
 * Stands in the claim list when there is no history.
 */
import { EmptyData } from '@/components/kit';

export const EmptyState = () => <EmptyData icon="package-variant" text="Belum ada riwayat klaim" />;
