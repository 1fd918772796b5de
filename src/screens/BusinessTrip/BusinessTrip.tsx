import type { ListRenderItem } from 'react-native';
import { CardList, PageContainer } from '@/components/kit';
import { useStack } from '@/context/navigation';
import type { BusinessTripSummary } from '@/services/ess/trips';
import { DocumentCard } from './DocumentCard';
import { FLoatingButton } from './FLoatingButton';
import { useGetBusinessTripHistory } from './useGetBusinessTripHistory';

const renderTrip: ListRenderItem<BusinessTripSummary> = ({ item }) => <DocumentCard data={item} />;

/** The employee's business trips, and the way to ask for another. */
export function BusinessTrip() {
  const { navigate } = useStack();
  const trips = useGetBusinessTripHistory();
  return (
    <PageContainer
      title="Business Trip History"
      subtitle="View your business trip records"
      onBack={() => navigate('Home')}
    >
      {/* An answer without a list doesn't say that there are no trips. */}
      <CardList loaded={trips} renderItem={renderTrip} empty={trips.data ? undefined : null} />
      <FLoatingButton />
    </PageContainer>
  );
}
