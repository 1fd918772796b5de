/*
 * Shows a group of loaders as one row of texts, with a column for each hour and the totals at the
 * end. The figures come ready as lines, which are also read out for the hours.
 */
import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { Figures, NamedRow, useCellWidth } from './Cells';
import { describeGroup } from './figures';
import type { FleetInBoundRecord } from './records';

/** The figures of several loaders, hour by hour and over the whole shift. */
export const RegionSummary = memo(function RegionSummary({
  regionData,
}: {
  regionData: readonly FleetInBoundRecord[];
}) {
  const width = useCellWidth();
  // The first loader decides which hours there are. An hour that only a later one has gets no
  // column, yet counts in the totals.
  const { hours, day } = useMemo(() => describeGroup(regionData), [regionData]);
  return (
    <NamedRow name="SUMMARY">
      {hours.map(({ hour, lines }, place) => (
        <Figures
          // biome-ignore lint/suspicious/noArrayIndexKey: an hour may come twice
          key={place}
          role="img"
          aria-label={[`Jam ${hour}`, ...lines].join(', ')}
          lines={lines}
          style={[styles.hour, { width }]}
        />
      ))}
      <Figures lines={day} style={styles.day} />
    </NamedRow>
  );
});

const styles = StyleSheet.create({
  hour: { textAlign: 'center' },
  day: { paddingHorizontal: 8 },
});
