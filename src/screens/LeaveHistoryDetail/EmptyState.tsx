import { Card, EmptyData } from '@/components/kit';

export const EmptyState = ({ message = 'Tidak ada data penerbangan' }: { message?: string }) => (
  <Card>
    <EmptyData icon="airplane" text={message} />
  </Card>
);
