import { memo, type ReactNode } from 'react';
import {
  type FlatListProps,
  PixelRatio,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { tailwindColors } from '@/theme/tailwindColors';
import { Text } from '../Text';
import { EmptyData } from './EmptyData';
import { List } from './List';

export type Column<Item> = {
  title: string;
  /** A text, or what is drawn in its place. */
  cell: (item: Item) => ReactNode;
  /** Its share of the window, so that it fits on a phone 320 wide. */
  flex?: number;
  /** Its own width, in a table that scrolls sideways. */
  width?: number;
  /** Of its texts, without the title. */
  style?: StyleProp<TextStyle>;
};

type Props<Item> = Omit<FlatListProps<Item>, 'data' | 'renderItem'> & {
  /** Without a list there is "No Data", without records the titles alone. */
  data?: readonly Item[] | null;
  /** The same from drawing to drawing, or every row is drawn again. */
  columns: readonly Column<Item>[];
  /** One of a few lasting styles. Without it, every second row is grey. */
  rowStyle?: (item: Item, index: number) => StyleProp<ViewStyle>;
  /** Rows that do something: memorised, with the role of a row, and holding `Cells`. */
  renderItem?: FlatListProps<Item>['renderItem'];
  bandStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/** A table that scrolls sideways grows with the system's text. */
const sizeOf = ({ flex, width }: Pick<Column<never>, 'flex' | 'width'>) => ({
  flex,
  width: width && width * PixelRatio.getFontScale(),
});

const zebra = (_: unknown, index: number) => index % 2 === 1 && styles.odd;

/** Records in columns, however many. The titles stay while the rows scroll. */
export const Table = <Item,>({
  columns,
  rowStyle = zebra,
  bandStyle,
  data,
  titleStyle,
  style,
  ...list
}: Props<Item>) =>
  data ? (
    <View role="table" style={[styles.table, style]}>
      <View role="row" style={[styles.band, bandStyle]}>
        {columns.map(({ title, ...size }) => (
          <Text
            key={title}
            role="columnheader"
            maxFontSizeMultiplier={size.flex && columnFontLimit}
            style={[styles.title, sizeOf(size), titleStyle]}
          >
            {title}
          </Text>
        ))}
      </View>
      <List
        role="rowgroup"
        keyExtractor={(_, index) => String(index)} // records may have a "key" or "id" that several share
        renderItem={({ item, index }) => <Row item={item} columns={columns} style={rowStyle(item, index)} />}
        maxToRenderPerBatch={5} // a slow phone draws these within a frame, not the usual ten
        data={data}
        {...list}
      />
    </View>
  ) : (
    <EmptyData icon="history" text="No Data" />
  );

type CellsProps<Item> = Pick<Props<Item>, 'columns'> & { item: Item };
type RowProps<Item> = CellsProps<Item> & { style: StyleProp<ViewStyle> };

const PlainRow = <Item,>({ style, ...cells }: RowProps<Item>) => (
  <View role="row" style={[styles.row, style]}>
    <Cells {...cells} />
  </View>
);
const Row = memo(PlainRow) as typeof PlainRow;

/** What a row holds. */
export const Cells = <Item,>({ columns, item }: CellsProps<Item>) =>
  columns.map(({ title, cell, style, ...size }) => {
    const content = cell(item);
    return typeof content === 'string' ? (
      <Text
        key={title}
        role="cell"
        maxFontSizeMultiplier={size.flex && columnFontLimit}
        style={[styles.text, style, sizeOf(size)]}
      >
        {content}
      </Text>
    ) : (
      <View key={title} role="cell" style={[styles.drawn, sizeOf(size)]}>
        {content}
      </View>
    );
  });

const styles = StyleSheet.create({
  table: { flexShrink: 1, overflow: 'hidden', margin: 12, borderRadius: 12, backgroundColor: tailwindColors.white },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingVertical: 6,
    paddingHorizontal: 4,
    backgroundColor: tailwindColors.blue700,
  },
  title: {
    paddingHorizontal: 2,
    fontSize: 12,
    lineHeight: 16,
    letterSpacing: -0.3,
    fontWeight: '500',
    textAlign: 'center',
    color: tailwindColors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingVertical: 4, paddingHorizontal: 4 },
  odd: { backgroundColor: tailwindColors.grey50 },
  text: { fontSize: 14, lineHeight: 20, letterSpacing: -0.2, textAlign: 'center', color: tailwindColors.grey700 },
  drawn: { alignItems: 'center' },
});
