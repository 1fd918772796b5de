import { PageContainer } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { ReportedDays } from './ReportedDays';

/** The signed-in worker's daily activity reports, summed up by day. */
export function DailyActivityHistory() {
  const { navigate } = useStack();
  return (
    <PageContainer title="DAR History" onBack={() => navigate('Home')}>
      <ReportedDays />
    </PageContainer>
  );
}
