/*
 * Shows an operator's hours as a table of time, plan, production and a bar. `describeHour` turns
 * each entry into finished texts and a bar width first, so the columns only place and colour them.
 * The table lies in a horizontal scroller and fills at least its width.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Column, ScrollView, Table, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { describeHour, type OperatorHourEntry } from './operatorHour';

/** Without a list there are the titles alone. */
type Props = { data: readonly OperatorHourEntry[] | '' };

/** An operator's hours of one day, with those below plan marked. */
export function HourlyProdByOpt({ data }: Props) {
  // Both `''` and an empty list end as an empty array, which leaves the titles. `Array.from` maps
  // while it copies, so the readonly input stays untouched.
  const hours = useMemo(() => Array.from(data || [], describeHour), [data]);
  return (
    <ScrollView horizontal contentContainerStyle={styles.wide}>
      <Table
        data={hours}
        columns={columns}
        rowStyle={(_, index) => (index % 2 === 0 ? styles.even : styles.row)}
        nestedScrollEnabled
        bandStyle={styles.band}
        titleStyle={styles.title}
        style={styles.table}
      />
    </ScrollView>
  );
}

/**
 * Plain objects outside `StyleSheet.create`, because several styles below spread them. `as const`
 * keeps values such as `'center'` as literal types, which the style types ask for.
 */
const row = { justifyContent: 'center', minHeight: 20, paddingVertical: 0, paddingHorizontal: 0 } as const;
const figure = { paddingRight: 22, fontSize: 12, letterSpacing: 0, textAlign: 'right' } as const;

/**
 * In `plan`, `prod` and `even` the spread comes first, so that what follows it can override the
 * shared values.
 */
const styles = StyleSheet.create({
  wide: { minWidth: '100%' },
  table: { flexGrow: 1, marginVertical: 20, marginHorizontal: 0, borderRadius: 0, backgroundColor: 'transparent' },
  band: { ...row, minHeight: 25, marginBottom: 7, borderBottomWidth: 1, backgroundColor: '#bdc3c7' },
  title: { letterSpacing: 0, fontWeight: '600', color: colors.black },
  row,
  even: { ...row, backgroundColor: colors.white },
  hour: { paddingLeft: 5, fontSize: 12, letterSpacing: 0, textAlign: 'left', color: colors.black },
  plan: { ...figure, paddingRight: 28, color: '#353b48' },
  prod: { ...figure, alignSelf: 'flex-end', color: colors.black },
  below: { color: 'red' },
  bar: { alignSelf: 'flex-start', height: 9, backgroundColor: '#40739e' },
  barBelow: { backgroundColor: '#fab1a0' },
});

/**
 * Has to stand below `styles`, which it reads as soon as the module loads. The component above
 * reads `columns` only when it renders, so that order does no harm.
 */
const columns: Column<ReturnType<typeof describeHour>>[] = [
  { title: 'TIME', width: 35, cell: ({ hour }) => hour, style: styles.hour },
  { title: 'PLAN', width: 80, cell: ({ plan }) => plan, style: styles.plan },
  {
    title: 'PRODUCT',
    width: 80,
    // `below` comes last so that its red wins over the black of `prod`.
    cell: ({ prod, isBelowPlan }) => <Text style={[styles.prod, isBelowPlan && styles.below]}>{prod}</Text>,
  },
  {
    title: 'CHART',
    width: 80,
    // The width is a tenth of the production, so 350 gives a bar of 35. It does not depend on the
    // plan, which only changes the colour.
    cell: ({ barWidth, isBelowPlan }) => (
      <View style={[styles.bar, { width: barWidth }, isBelowPlan && styles.barBelow]} />
    ),
  },
];
