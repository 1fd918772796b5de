/*
 * Shows the employee's standing as a badge, with the price limit and the terms below it.
 * Everything comes from the data it is given, and the status alone decides between the green and
 * the red form.
 */
import { StyleSheet, View } from 'react-native';
import { StatusBadge, Text } from '@/components/kit';
import { oneLine } from '@/platform/oneLine';
import { greys } from '@/theme/greys';
import { AppExt } from '@/utils/rupiah';
import { look } from './look';
import type { COPEligibility } from './sampleData';

/**
 * Shared by the badge and the reason, so the two match.
 */
const RED = '#991B1B';

/** Whether the company finances a car, and up to what price. */
export function EligibilityCard({ data }: { data: COPEligibility }) {
  const { status, plafond, grade, masaCopYears, reason } = data;
  // Any status but ELIGIBLE counts as not eligible, so a newly added one would get the red badge
  // without a change here. The reason appears only in that case and only when it has text. Its
  // condition ends in null because && would pass an empty reason on as a bare string, which React
  // Native does not accept outside a Text.
  const isEligible = status === 'ELIGIBLE';
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Text role="heading" aria-level={2} style={styles.title}>
          Status Kelayakan
        </Text>
        {isEligible ? (
          <StatusBadge label="Eligible" icon="check-decagram" color="#047857" backgroundColor="#D1FAE5" />
        ) : (
          <StatusBadge label="Belum Eligible" icon="alert-circle" color={RED} backgroundColor="#FEE2E2" />
        )}
      </View>
      <View>
        <Text style={styles.label}>Plafond</Text>
        <Text {...oneLine} style={styles.amount}>
          {AppExt.toRupiah(plafond, 'Rp')}
        </Text>
      </View>
      <Text style={styles.terms}>{`Grade ${grade} · Masa COP ${masaCopYears} tahun`}</Text>
      {!isEligible && reason ? <Text style={styles.reason}>{reason}</Text> : null}
    </View>
  );
}

/**
 * The top row may wrap, so with large type the badge moves below the title instead of squeezing
 * it.
 */
const styles = StyleSheet.create({
  card: { gap: 8, marginHorizontal: 16, padding: 16, borderRadius: 14, backgroundColor: look.page },
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  title: { fontSize: 14, fontWeight: '600', color: greys.title },
  label: { fontSize: 13, color: greys.muted },
  amount: { fontSize: 26, lineHeight: 36, fontWeight: '700', color: greys.title },
  terms: { fontSize: 13, color: greys.text },
  reason: { fontSize: 13, color: RED },
});
