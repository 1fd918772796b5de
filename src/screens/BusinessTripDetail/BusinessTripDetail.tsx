/*
 * Loads the trip whose id came with the route and hands it to TripDetailScreen once it is there.
 * Until then only the row for going back is drawn, and that row serves as the page's heading.
 */
import { StyleSheet, View } from 'react-native';
import { BackRow } from '@/components/kit';
import { type PageProps, useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { TripDetailScreen } from './TripDetailScreen';
import { useGetBusinessTripDetail } from './useGetBusinessTripDetail';

/** One business trip, to be read. */
export function BusinessTripDetail({ route }: PageProps<'BusinessTripDetail'>) {
  const { goBack } = useStack();
  // Hooks have to run on every drawing, so a missing id becomes '' instead of skipping the call.
  const { data } = useGetBusinessTripDetail(route.params?.id ?? '');
  return (
    <View role="main" style={styles.page}>
      {/* Until the trip's own title is there, this names the page to screen readers. */}
      <View role={data ? undefined : 'heading'} aria-label={data ? undefined : 'Business Trip'} style={styles.top}>
        <BackRow label="Back" color={colors.black} onPress={goBack} />
      </View>
      {data && <TripDetailScreen data={data} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: greys.page },
  top: { paddingVertical: 8 },
});
