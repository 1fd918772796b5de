/*
 * Shows the kit's Table empty, with styled rows and with 2000 records, all from the same column
 * definitions. The two short tables sit in a padded block at the top, and the long one follows
 * outside it.
 */
import { StyleSheet, View } from 'react-native';
import { type Column, Icon, PageContainer, Table } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { tailwindColors } from '@/theme/tailwindColors';
import { Example } from './Example';

type Load = { number: number; truck: string; tonnes: number };

/**
 * Values come from the index, so each run shows the same rows. Trucks repeat after 17, from DT4010
 * to DT4026, and tonnes stay within 80 and 102: index 4 gives DT4014 with 80 + 28 % 23 = 85.
 */
const loads = Array.from(
  { length: 2000 },
  (_, index): Load => ({ number: index + 1, truck: `DT40${10 + (index % 17)}`, tonnes: 80 + ((index * 7) % 23) }),
);

const columns: Column<Load>[] = [
  { title: 'No', flex: 0.7, cell: ({ number }) => String(number) },
  { title: 'Unit', flex: 1, cell: ({ truck }) => truck, style: { fontWeight: '600' } },
  { title: 'Ton', flex: 1, cell: ({ tonnes }) => String(tonnes) },
  { title: 'Rencana', flex: 1, cell: ({ tonnes }) => <Icon name={tonnes < 90 ? 'arrow-down' : 'check'} /> },
];

/** Tables scroll by themselves, so this page doesn't. */
export function Tables() {
  const { goBack } = useStack();
  // The two styled rows carry 80 and 87 tonnes. Only the first is below 85 and gets the tint,
  // while both are below the column's limit of 90 and show the arrow.
  return (
    <PageContainer title="Tables" onBack={goBack}>
      <View style={styles.examples}>
        <Example title="Table without a record">
          <Table data={[]} columns={columns} style={styles.table} />
        </Example>
        <Example title="Table with rowStyle">
          <Table
            data={loads.slice(0, 2)}
            columns={columns}
            rowStyle={({ tonnes }) => (tonnes < 85 ? styles.poor : undefined)}
            style={styles.table}
          />
        </Example>
      </View>
      <Table data={loads} columns={columns} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  examples: { padding: 12 },
  table: { marginHorizontal: 0, marginTop: 0 },
  poor: { backgroundColor: tailwindColors.red100 },
});
