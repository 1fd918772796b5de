/*
 * Fetches today's production rows for the operator's `nrp`, converts them with `toHourlyRow` and
 * lists them as `HourLine`s above a legend of the two bar colours. The title stays when there are
 * no rows, and the list and legend are left out. Loading, an empty reply and a failed one look the
 * same.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { TitledCard } from '@/components/TitledCard';
import { useApp } from '@/context';
import { ScrollView } from '@/platform/ScrollView';
import { fetchProductionRows } from '@/services/quarn/hourlyProduction';
import { greys } from '@/theme/greys';
import { _getTanggal } from '@/utils/date';
import { HourLine } from './HourLine';
import { type HourlyRow, toHourlyRow } from './hourlyRow';

/** Today's production of the signed-in operator, hour by hour against the plan. */
export function HourlyProd() {
  const nrp = useApp((app) => app.userData.nrp);
  const [rows, setRows] = useState<HourlyRow[]>([]);

  // The date is taken when the effect runs, so it is renewed by a new `nrp` or a new mount, not by
  // midnight.
  useEffect(() => {
    let isNewest = true;
    // The `catch` stands before the last `then`, so a failed request or conversion ends as an
    // empty list and clears the rows of an earlier `nrp` instead of leaving them under the new
    // one.
    void fetchProductionRows(_getTanggal(new Date()), nrp)
      .then(({ rows }) => rows.map(toHourlyRow))
      .catch(() => [])
      .then((list) => isNewest && setRows(list));
    // A reply that arrives after the `nrp` has changed or the card has gone is dropped. Otherwise
    // a slow old request could overwrite the newer rows.
    return () => {
      isNewest = false;
    };
  }, [nrp]);

  return (
    <TitledCard title="Hourly Production">
      {rows.length > 0 && (
        <>
          <ScrollView
            nestedScrollEnabled
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.rows}
            style={styles.list}
          >
            {rows.map((row, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the rows are only ever replaced together
              <HourLine key={position} row={row} />
            ))}
          </ScrollView>
          <View style={styles.legend}>
            <View style={styles.dot} />
            <Text style={styles.legendText}>Met Target</Text>
            <View style={[styles.dot, styles.below]} />
            <Text style={styles.legendText}>Below Target</Text>
          </View>
        </>
      )}
    </TitledCard>
  );
}

/**
 * Beyond 400 the rows scroll within the card, which is why the list needs `nestedScrollEnabled`
 * inside the scrolling page.
 */
const styles = StyleSheet.create({
  list: { maxHeight: 400 },
  rows: { gap: 8 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', marginTop: 12 },
  legendText: { marginLeft: 6, marginRight: 16, fontSize: 12, color: greys.label },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#00a8ff' },
  below: { backgroundColor: '#F44336' },
});
