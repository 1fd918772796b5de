import { EmptyData } from '@/components/kit/EmptyData';

export const EmptyListAbsensi = () => <EmptyData icon="history" text="No Data" />;
