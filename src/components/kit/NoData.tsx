import { EmptyData } from '@/components/kit/EmptyData';

export const NoData = () => <EmptyData text="No data" />;
