/*
 * Draws one loader as a row: its name, its hours in one drawing and its totals at the end, the
 * last two derived from the same list of hours.
 */
import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { Figures, NamedRow } from './Cells';
import { describeLoader } from './figures';
import { HourCharts } from './MinutelyView';
import { type StatusColors, toHourChart } from './minutes';
import type { FleetInBoundRecord } from './records';

type Props = { data: FleetInBoundRecord; color: StatusColors };

/** A loader's hours, and its figures over all of them. */
export const QueueHistory = memo(function QueueHistory({ data: { name, data }, color }: Props) {
  // HourCharts keeps its drawing for as long as it gets the same list, so a new array at each
  // render would have all hours drawn again.
  return (
    <NamedRow name={name}>
      <HourCharts hours={useMemo(() => data.map(toHourChart), [data])} color={color} />
      <Figures lines={useMemo(() => describeLoader(data), [data])} isFirstBold style={styles.figures} />
    </NamedRow>
  );
});

const styles = StyleSheet.create({ figures: { alignSelf: 'center', paddingHorizontal: 8 } });
