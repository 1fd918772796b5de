/*
 * Shows the units from `getUnitStatus` as coloured chips below a legend. One map from status to
 * colour feeds both, so a status added there turns up in the legend and on the chips alike. A
 * status the map doesn't know gets the `NONE` colour and is read out as "Null". `data` falls back
 * to an empty list, so the legend can be drawn while the units are loading or after the load has
 * failed.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator, PageContainer, ScrollView, Text, useLoad } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { getUnitStatus } from '@/services/quarn/unitStatus';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { describeFailure } from '@/utils/failure';

const NONE = '#F5F7F8';

/**
 * The order of the entries is the order of the legend. Keys must match `statusUnit` exactly, case
 * included: "ready" would be treated like an unknown status.
 */
const statusColors = new Map([
  ['Ready', '#3FC1C9'],
  ['Breakdown', '#CCA8E9'],
  ['No P2H', '#F67280'],
]);

/**
 * "Null" is no key of the map either, so the last row of the legend gets its colour through the
 * same fallback as the chips it explains.
 */
const renderColor = (status: string) => statusColors.get(status) ?? NONE;

/**
 * Catches nothing itself, so that a rejected request reaches `onFailure` of `useLoad`.
 */
async function handleGetUnitStatus() {
  const units = await getUnitStatus();
  console.log('results.data', units);
  return units;
}

/** How ready each unit of the fleet is. Without an answer there is the legend alone. */
export function UnitStatus() {
  const { navigate } = useStack();
  // The default applies as long as `data` is undefined, which lets the chips be mapped without a
  // check.
  const { data = [], isLoading } = useLoad(handleGetUnitStatus, [], {
    onFailure: (failure) => console.log('what is wrong', describeFailure(failure)),
  });
  return (
    <PageContainer title="Unit Status" onBack={() => navigate('Home')}>
      <ScrollView contentContainerStyle={styles.content}>
        <RenderDesc />
        {isLoading && <LoadingIndicator />}
        <View role="list" style={styles.chips}>
          {data.map(({ codenumber, statusUnit }, place) => (
            <Text
              // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
              key={place}
              role="listitem"
              aria-label={`${codenumber}, ${statusColors.has(statusUnit) ? statusUnit : 'Null'}`}
              style={[styles.chip, { backgroundColor: renderColor(statusUnit) }]}
            >
              {codenumber}
            </Text>
          ))}
        </View>
      </ScrollView>
    </PageContainer>
  );
}

/** The legend. */
const RenderDesc = () => (
  <View style={styles.legend}>
    <Text role="heading" aria-level={2} style={styles.title}>
      Status unit
    </Text>
    {[...statusColors.keys(), 'Null'].map((label) => (
      <View key={label} style={styles.row}>
        <View style={[styles.circle, { backgroundColor: renderColor(label) }, label === 'Null' && styles.outlined]} />
        <Text style={styles.label}>{label}</Text>
      </View>
    ))}
  </View>
);

/**
 * The radius of 100 is more than half a chip's height, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  content: { gap: 20, padding: 16, paddingBottom: 32 },
  legend: { gap: 6 },
  title: { fontSize: 16, fontWeight: 'bold', color: greys.title },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  circle: { width: 16, height: 16, borderRadius: 8 },
  outlined: { borderWidth: 1, borderColor: greys.label },
  label: { fontSize: 14, color: greys.text },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: greys.label,
    borderRadius: 100,
    fontSize: 14,
    color: colors.black,
  },
});
