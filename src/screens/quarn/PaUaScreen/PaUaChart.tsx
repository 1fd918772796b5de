import { createContext, memo, use, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FigureTable, Text } from '@/components/kit';
import type { PaUaModelRow } from '@/services/quarn/machinePerformance';
import { colors } from '@/theme/colors';
import { sumOf } from '@/utils/number';
import { columnsFor, type PaUaRow, type Performance, tableOf, toCells, toRows, types } from './performance';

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
    {types.map((type) => (
      <PaUaPerType key={type} data={data} type={type} />
    ))}
  </View>
);

export function PaUaPerType({ data, type }: { data: PaUaRow[]; type: string }) {
  const { fontSize, untitled } = use(TableLook);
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

export function SubTotal(performance: Performance) {
  const { fontSize, untitled } = use(TableLook);
  return (
    <FigureTable
      columns={untitled}
      rows={[]}
      total={toCells('SUBTOTAL', performance, true)}
      fontSize={fontSize}
      totalStyle={styles.subTotal}
    />
  );
}

/** The titles of all tables, which stay in view while these scroll. */
export function ColumnTitles() {
  const { fontSize, columns } = use(TableLook);
  return <FigureTable columns={columns} rows={[]} fontSize={fontSize} bandStyle={styles.titles} />;
}

function lookOf(rows: PaUaRow[], fontSize: number) {
  const columns = columnsFor(rows, fontSize);
  return { fontSize, columns, untitled: columns.map((column) => ({ ...column, title: '' })) };
}

/** What all tables share with their titles, and with each other: they stand in line. */
export const TableLook = createContext(lookOf([], 10));

/** Around the columns and between them. */
const spaceWidth = 40;

/** Large on a tablet of one kind. Where the figures or the system's text are, the tables are wider than the window. */
export function useTableLook(rows: PaUaModelRow[] = none, ewd = 0) {
  const { width, fontScale } = useWindowDimensions();
  const [widest, fontSize] = width === 1180 ? [900, 12] : [360, 10];
  const look = useMemo(() => lookOf(toRows(rows, ewd), fontSize), [rows, ewd, fontSize]);
  const least = sumOf(look.columns, 'width') * fontScale + spaceWidth;
  return { look, width: Math.max(Math.min(width, widest), least) };
}

const none: PaUaModelRow[] = [];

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
