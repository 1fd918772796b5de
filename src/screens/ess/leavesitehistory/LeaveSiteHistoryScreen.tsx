/*
 * Puts the employee's permits into a page whose way back leads to Home; loading and showing them
 * is left to `OwnPermits`.
 */
import { PageContainer } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { OwnPermits } from './OwnPermits';

/** The signed-in employee's permits to leave the site. */
export function LeaveSiteHistoryScreen() {
  const { navigate } = useStack();
  return (
    <PageContainer
      title="Leave Site History"
      subtitle="Your leave site permission history"
      onBack={() => navigate('Home')}
    >
      <OwnPermits />
    </PageContainer>
  );
}
