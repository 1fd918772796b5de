/*
 * Switches between two views of the same rates: the chart with its monthly table, or the pyramid
 * of totals. Which one is shown is decided by the parent, and the button just asks for the other.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FigureTable, StyledButton, Text } from '@/components/kit';
import { shield } from '@/platform/shield';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { AfrChart } from './AfrChart';
import type { IncidentRates, MonthlyRates } from './incidentRates';
import { toMonthlyTable } from './monthlyTable';
import { Pyramid } from './Pyramid';

type Props = {
  /** Nothing until the site has answered. */
  rates?: IncidentRates;
  /**
   * Names the view that is shown now, so the button offers the opposite: "Show AFR" while the
   * pyramid is there.
   */
  isPyramid: boolean;
  onSwitch: () => void;
};

/** The rates of a site, month by month, or what they are made of. */
export function AfrTable({ rates, isPyramid, onSwitch }: Props) {
  if (!rates) return <Text style={styles.loading}>Loading...</Text>;
  // The totals go to the pyramid and the rest is spread into the chart. `monthly` is a new object
  // on each render, but its `sheData` is still the same list, so what is memoized by it holds.
  const { totals, ...monthly } = rates;
  return (
    <View style={styles.content}>
      <StyledButton
        onPress={() => {
          shield(); // the button does the opposite now
          onSwitch();
        }}
        style={[styles.button, isPyramid && styles.back]}
      >
        <Text style={[styles.label, isPyramid && styles.backLabel]}>{isPyramid ? 'Show AFR' : 'Show Pyramid'}</Text>
      </StyledButton>
      {isPyramid ? (
        <Pyramid data={totals} />
      ) : (
        <>
          <AfrChart {...monthly} />
          <ShowTable sheData={monthly.sheData} />
        </>
      )}
    </View>
  );
}

/**
 * A component of its own, so that the hook runs unconditionally within it. In `AfrTable` it would
 * come after an early return. Switching to the pyramid unmounts it, and the table is worked out
 * again on the way back.
 */
const ShowTable = ({ sheData }: { sheData: MonthlyRates[] }) => (
  <FigureTable {...useMemo(() => toMonthlyTable(sheData), [sheData])} fontSize={12} />
);

/**
 * `back` and `backLabel` are laid over the orange look while the pyramid is shown.
 */
const styles = StyleSheet.create({
  loading: { padding: 24, textAlign: 'center', color: greys.label },
  content: { gap: 16, paddingBottom: 32 },
  button: {
    alignSelf: 'center',
    minHeight: 44,
    paddingHorizontal: 20,
    borderRadius: 12,
    backgroundColor: colors.kw7orange,
  },
  back: { backgroundColor: '#bdc3c7' },
  label: { fontSize: 14, fontWeight: '700', color: colors.white },
  backLabel: { color: colors.black },
});
