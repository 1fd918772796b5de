import { StyleSheet, View } from 'react-native';
import { LoadingIndicator, PageContainer, ScrollView, SectionHeader, useLoad } from '@/components/kit';
import { type PageProps, useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { fetchLeaveDetail } from '@/services/ess/leave';
import { failureText } from '@/utils/failure';
import { EmptyState } from './EmptyState';
import { FlightDetailCard } from './FlightDetailCard';
import { LeaveDetailCard } from './LeaveDetailCard';

/** One leave with all that the site knows of it, and the flights that are booked for it. */
export function LeaveHistoryDetail({ route }: PageProps<'LeaveHistoryDetail'>) {
  const navigation = useStack();
  const leaveId = route.params?.leaveId ?? '';
  const { data, isLoading } = useLoad(() => fetchLeaveDetail(leaveId), [leaveId], {
    onFailure: (failure) => alert('Error', `terjadi kesalahan: ${failureText(failure)}`),
  });
  const { leaveData, flightData = [] } = data ?? {};

  return (
    <PageContainer title="Detail Histori Cuti" subtitle="Detail pengajuan cuti" onBack={navigation.goBack}>
      {isLoading ? (
        <LoadingIndicator />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <View>
            <SectionHeader title="DATA CUTI" />
            {leaveData && <LeaveDetailCard leave={leaveData} />}
          </View>
          <View>
            <SectionHeader title="DATA PENERBANGAN" />
            {flightData.length > 0 ? (
              <View style={styles.flights}>
                {flightData.map((flight, position) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: a family may hold the same seat twice, and the list stays as it is
                  <FlightDetailCard key={position} flight={flight} />
                ))}
              </View>
            ) : (
              <EmptyState />
            )}
          </View>
        </ScrollView>
      )}
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 16, paddingBottom: 32 },
  flights: { gap: 12 },
});
