import { type ListRenderItem, StyleSheet } from 'react-native';
import { List, PageContainer, underCreateButton } from '@/components/kit';
import { EmptyListAbsensi } from '@/components/older/EmptyListAbsensi';
import { SkeletonPlaceholder } from '@/components/older/SkeletonPlaceholder';
import { useStack } from '@/context/navigation';
import type { BusinessTripSummary } from '@/services/ess/trips';
import { DocumentCard } from './DocumentCard';
import { FLoatingButton } from './FLoatingButton';
import { useGetBusinessTripHistory } from './useGetBusinessTripHistory';

const keyOf = ({ id }: BusinessTripSummary, position: number) => `${id} ${position}`;
const renderTrip: ListRenderItem<BusinessTripSummary> = ({ item }) => <DocumentCard data={item} />;

/** The employee's business trips, and the way to ask for another. */
export function BusinessTrip() {
  const { navigate } = useStack();
  const { data, isLoading, isRefreshing, hasFailed, load } = useGetBusinessTripHistory();
  return (
    <PageContainer
      title="Business Trip History"
      subtitle="View your business trip records"
      onBack={() => navigate('Home')}
    >
      {isLoading ? (
        <SkeletonPlaceholder />
      ) : (
        <List
          data={data}
          keyExtractor={keyOf}
          renderItem={renderTrip}
          ListEmptyComponent={data || hasFailed ? EmptyListAbsensi : undefined}
          refreshing={isRefreshing}
          onRefresh={load}
          contentContainerStyle={styles.cards}
        />
      )}
      <FLoatingButton />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  cards: { flexGrow: 1, gap: 12, padding: 16, paddingBottom: underCreateButton },
});
