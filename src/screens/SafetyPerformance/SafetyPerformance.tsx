/*
 * Lets the user pick a date range and shows the safety figures of its months as a chart and a
 * table. The picked range becomes an asked period, a new period starts a load, and the loaded
 * months feed both views. Months without figures are dropped before either sees them.
 */
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type DateRange, FigureTable, type Period, RangePage, Text, useAskedRange, useLoad } from '@/components/kit';
import { settings } from '@/config/settings';
import { getShePerfPeriodicaly, type SafetyPerformanceMonth } from '@/services/safetyAnalytics';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';
import { INCOMPLETE } from '@/utils/reply';
import { IncidentChart } from './IncidentChart';
import { toPerformanceSheet } from './performance';

/**
 * One shared list instead of a new [] per render, so that useMemo below doesn't rebuild the sheet
 * while there is no data.
 */
const none: SafetyPerformanceMonth[] = [];

/** The months of which there are figures. */
async function getMonths(asked?: Period) {
  // No period has been asked for yet, so there is nothing to request.
  if (!asked) return none;
  const months = await getShePerfPeriodicaly(settings.safetyFiguresDomain, asked.start, asked.end);
  // A reply without months is turned into a failure, so that it isn't mistaken for a period
  // without figures.
  if (!months) throw new Error(INCOMPLETE);
  return months.filter(({ dataAvailable }) => dataAvailable);
}

/** A site's hours, incidents and their rates, month by month. What can't be loaded changes nothing. */
export function SafetyPerformance() {
  const [range, setRange] = useState<DateRange>({});
  const asked = useAskedRange(range);
  const { data: months = none } = useLoad(() => getMonths(asked), [asked], { keepsInView: true });
  const sheet = useMemo(() => toPerformanceSheet(months), [months]);
  // The chart waits for at least one month, while the table is drawn even without rows.
  return (
    <RangePage title="Safety Performance" question="Pilih Range Date" dateValue={range} setDateValue={setRange}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        Accident Frequency Rate
      </Text>
      {months.length > 0 && <IncidentChart months={months} />}
      <FigureTable {...sheet} fontSize={13} bandStyle={styles.band} />
    </RangePage>
  );
}

const styles = StyleSheet.create({
  heading: { marginVertical: 12, marginHorizontal: 16, fontSize: 18, fontWeight: '600', color: colors.black },
  band: { backgroundColor: tailwindColors.blue200 },
});
