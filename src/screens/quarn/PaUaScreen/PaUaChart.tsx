import { memo, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FigureTable, Text } from '@/components/kit';
import type { PaUaModelRow } from '@/services/quarn/machinePerformance';
import { colors } from '@/theme/colors';
import { columns, type PaUaRow, type Performance, tableOf, toCells, toRows } from './performance';

type Props = {
  data: PaUaModelRow[];
  /** How many days the hours come from. */
  ewd: number;
};

/** How available and how busy the equipment of a site was, model by model. */
export const PaUaChart = memo(({ data, ewd }: Props) => (
  <TableBySite data={useMemo(() => toRows(data, ewd), [data, ewd])} />
));

export const TableBySite = ({ data }: { data: PaUaRow[] }) => (
  <View style={styles.tables}>
    {['LOADER', 'HAULER', 'SUPPORT', 'DRILL', 'PUMP'].map((type) => (
      <PaUaPerType key={type} data={data} type={type} />
    ))}
  </View>
);

export function PaUaPerType({ data, type }: { data: PaUaRow[]; type: string }) {
  const { fontSize } = useTableSize();
  const { rows, subTotal } = useMemo(() => tableOf(data, type), [data, type]);
  return (
    <View role="group" aria-label={type}>
      <Text role="heading" aria-level={2} style={[styles.type, { fontSize }]}>
        {type}
      </Text>
      <FigureTable columns={untitled} rows={rows} fontSize={fontSize} />
      <SubTotal {...subTotal} />
    </View>
  );
}

export const SubTotal = (performance: Performance) => (
  <FigureTable
    columns={untitled}
    rows={[]}
    total={toCells('SUBTOTAL', performance, true)}
    fontSize={useTableSize().fontSize}
    totalStyle={styles.subTotal}
  />
);

/** The titles of all tables, which stay in view while these scroll. */
export const ColumnTitles = () => (
  <FigureTable columns={columns} rows={[]} fontSize={useTableSize().fontSize} bandStyle={styles.titles} />
);

const untitled = columns.map((column) => ({ ...column, title: '' }));

/** What the columns take at the least, with the space around them. */
const columnsWidth = columns.reduce((sum, { width }) => sum + width, 0);
const spaceWidth = 40;

/** Large on a tablet of one kind. Where the system's text is, the tables are wider than the window. */
export function useTableSize() {
  const { width, fontScale } = useWindowDimensions();
  const [widest, fontSize] = width === 1180 ? [900, 12] : [360, 10];
  return { fontSize, width: Math.max(Math.min(width, widest), columnsWidth * fontScale + spaceWidth) };
}

const styles = StyleSheet.create({
  tables: { gap: 16 },
  type: {
    paddingVertical: 4,
    paddingHorizontal: 6,
    fontWeight: '600',
    color: colors.white,
    backgroundColor: '#74b9ff',
  },
  subTotal: { backgroundColor: '#f5f6fa' },
  titles: { backgroundColor: colors.grey },
});
