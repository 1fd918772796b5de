import { type ComponentProps, memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { ScrollView } from '@/platform/ScrollView';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { type Figure, type FigureColumn, type FigureSheet, fitColumns } from '@/utils/figures';
import { Text } from '../Text';

type Props = FigureSheet & {
  fontSize?: number;
  /** Of the titles' row. */
  bandStyle?: StyleProp<ViewStyle>;
  totalStyle?: StyleProp<ViewStyle>;
};

const Sideways = Animated.createAnimatedComponent(ScrollView);

/**
 * A few rows of figures inside a page that scrolls, in columns that fill the window. Where they need more than it has, the
 * table scrolls sideways. It is drawn again only for other figures: keep the sheet with `useMemo`.
 */
export const FigureTable = memo(function FigureTable({
  title,
  columns,
  rows,
  total,
  shades = [],
  isFramed = false,
  fontSize = 11,
  bandStyle = styles.band,
  totalStyle = styles.total,
}: Props) {
  const { fontScale } = useWindowDimensions();
  const offset = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.x));
  const motion = useAnimatedStyle(() => ({ transform: [{ translateX: Math.max(offset.get(), 0) }] }));
  const fitting = fitColumns(columns, total ? [...rows, total] : rows, fontSize);
  const row = { columns: fitting, fontSize, fontScale, motion };
  const shaded = (place: number) => (shades[place] ? { backgroundColor: shades[place] } : undefined);
  return (
    <View>
      {title !== undefined && (
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
      )}
      <Sideways horizontal onScroll={follow} scrollEventThrottle={16} contentContainerStyle={styles.wide}>
        <View role="table" aria-label={title} style={[styles.table, isFramed && styles.frame]}>
          {columns.some(({ title }) => title) && (
            <Row {...row} cells={columns.map(({ title }) => title)} role="columnheader" isBold style={bandStyle} />
          )}
          {rows.map((cells, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: nothing else tells rows of figures apart
            <Row {...row} key={place} cells={cells} style={shaded(place) ?? (place % 2 === 1 && styles.odd)} />
          ))}
          {total && <Row {...row} cells={total} isBold style={shaded(rows.length) ?? totalStyle} />}
        </View>
      </Sideways>
    </View>
  );
});

type RowProps = {
  cells: Figure[];
  columns: FigureColumn[];
  fontSize: number;
  fontScale: number;
  /** Of a column that stays. */
  motion: ComponentProps<typeof Animated.View>['style'];
  role?: 'cell' | 'columnheader';
  isBold?: boolean;
  style: StyleProp<ViewStyle>;
};

const Row = ({ cells, columns, fontSize, fontScale, motion, role = 'cell', isBold = false, style }: RowProps) => (
  <View role="row" style={[styles.row, style]}>
    {columns.map(({ width, align = 'right', fontSize: own = fontSize, isPinned = false }, place) => {
      const cell = cells[place] ?? '';
      const { text, color } = typeof cell === 'string' ? { text: cell, color: greys.title } : cell;
      const size = {
        width: width * fontScale,
        flexGrow: width,
        flexShrink: 0, // as on a phone: squeezed, long figures would break in two
      };
      const look: TextStyle = { textAlign: align, fontSize: own, color };
      if (isPinned) {
        const { backgroundColor = colors.white } = StyleSheet.flatten(style) || {};
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the columns stay, and their titles may be the same
          <Animated.View key={place} role={role} style={[styles.pinned, size, { backgroundColor }, motion]}>
            <Text style={[look, isBold && styles.bold]}>{text}</Text>
          </Animated.View>
        );
      }
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: as above
        <Text key={place} role={role} style={[size, look, isBold && styles.bold]}>
          {text}
        </Text>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: 4, fontSize: 14, fontWeight: '600', color: greys.title },
  wide: { minWidth: '100%' },
  table: { flexGrow: 1, backgroundColor: colors.white },
  frame: { borderWidth: 1, borderColor: greys.mark },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 4, paddingHorizontal: 6 },
  band: { borderBottomWidth: 1, borderBottomColor: greys.mark, backgroundColor: '#f5f6fa' },
  odd: { backgroundColor: '#f5f6fa' },
  total: { backgroundColor: '#f1f2f6' },
  bold: { fontWeight: '600' },
  /** Covers its end of the row whole. The line tells that a figure may be cut there. */
  pinned: {
    zIndex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    marginVertical: -4,
    marginLeft: -6,
    paddingLeft: 6,
    borderRightWidth: 1,
    borderRightColor: greys.mark,
  },
});
